import { useSelector } from 'react-redux';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { ProductDetailRepository } from '@/features/product/services/ProductDetailRepository';
import type { ProductDetail } from '@/models/ProductDetail';
import { dayInWords } from '../dayInWords';
import { useAnswerFor } from '../hooks/useAnswerFor';

interface Estimate {
  message?: string;
  date?: string;
}

const inWords = ({ message, date }: Estimate = {}) => dayInWords(message, date);

/** When the chosen article comes to the shopper's area; without one, when the product usually comes. */
export function useAreaPromise(product: ProductDetail, article: string): string {
  const areaCode = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const isKnown = product.isPDPDataFetchComplete && areaCode !== '';
  const ask = (): Promise<Estimate> =>
    ProductDetailRepository.getDeliveryEstimate({
      pathParams: CommonService.getBasePathParams(),
      params: { areaCode, productCode: article, appId: ConfigHelper.getAppId() },
    });
  const estimate = useAnswerFor('The day of delivery', isKnown ? `${areaCode} ${article}` : '', ask);
  return inWords(estimate) ?? inWords(product.deliveryEstimateData) ?? '';
}
