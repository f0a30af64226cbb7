import { useSelector } from 'react-redux';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { ProductDetail } from '@/models/ProductDetail';
import { dayInWords } from '../delivery/dayInWords';
import { momentIn, useDayPromise } from '../delivery/useDayPromise';

interface Estimate {
  deliveryEstimateMessage?: string;
  formattedDeliveryDate?: string;
  remainingCutoffTimeInMinutes?: number;
}

const inWords = ({ deliveryEstimateMessage, formattedDeliveryDate }: Estimate = {}): string =>
  dayInWords(deliveryEstimateMessage, formattedDeliveryDate);

/** Delivery date of the product for the shopper's area, or the usual date without one. */
export function useAreaPromise(product: ProductDetail): { message: string; until: string } {
  const areaCode = useSelector(AreaSelectionSelector.getAreaCode);
  const isKnown = product.isPDPDataFetchComplete && areaCode !== '';
  const { productCode } = product;
  const { message, until } = useDayPromise(isKnown ? `${areaCode} ${productCode}` : '', async () => {
    const estimate: Estimate = await ProductDetailService.getDeliveryEstimate(areaCode, productCode);
    return { message: inWords(estimate), until: momentIn(estimate.remainingCutoffTimeInMinutes) };
  });
  return { message: message || inWords(product.deliveryEstimateData), until };
}
