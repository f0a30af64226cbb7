import { put } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { HybrisClient } from '@/api/HybrisClient';
import { HybrisUtils } from '@/api/HybrisUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { request } from '@/store/request';
import { ProductDetailRepository } from '../services/ProductDetailRepository';
import type { ProductRequest } from '../services/productCalls';
import { ProductActions } from './ProductActions';

const ANONYMOUS = 'anonymous';

const requestFor = (productId: string): ProductRequest => ({
  pathParams: { ...CommonService.getBasePathParams(), productId },
  params: { appId: ConfigHelper.getAppId(), fields: 'FULL' },
});

/** A guest is known to the back end by the engine's id. */
async function askedBy(): Promise<{ userId: string } | { deviceId: string }> {
  const userId = (await HybrisClient.instance.getAuthHelper()?.getUserId()) ?? ANONYMOUS;
  return userId === ANONYMOUS ? { deviceId: await RecommendationsService.engine.getUserId() } : { userId };
}

/** The product with the colours or sizes of its selected variant, as an add to the basket needs it. */
function itemOf(product: ProductDetail): ProductDetail {
  const { selectedVariant } = product;
  if (!selectedVariant) return product;
  const item = ObjectMapper.deserialize(ProductDetail, ObjectMapper.serialize(product));
  const { variantType, variants } = selectedVariant;
  return Object.assign(item, { variantType, variants });
}

/** Screens add what the callback brings: after two quick taps the store may hold the other product. */
export const getSelectedItem = request<{ code: string }, { item: ProductDetail; product: ProductDetail }>({
  name: 'Product behind a rail tile',
  isPublic: true,
  async call({ code }) {
    const asked = requestFor(code);
    const product = await ProductDetailRepository.getProduct({
      ...asked,
      params: { ...asked.params, ...(await askedBy()) },
    });
    return { product, item: itemOf(product) };
  },
  *after({ item, product }) {
    yield put(RecommendationActions.updateRecommendationSelectedItem(item, product));
    const { selectedVariant } = product;
    if (selectedVariant) yield put(RecommendationActions.setDefaultVariant(selectedVariant));
    return undefined;
  },
  answer: (selected) => ({ ...selected }),
});

export const getVariantDetails = request<string, ProductDetail>({
  name: 'Variant details of a rail product',
  isPublic: true,
  async call(code) {
    if (!code) throw new Error(HybrisUtils.apiErrorMessage());
    return ProductDetailRepository.getVariantDetails(requestFor(code));
  },
  success: RecommendationActions.getVariantDetailsSuccess,
  failure: (message, code) =>
    code ? ProductActions.getVariantDetailsFailure(message) : ProductActions.getProductDetailFailure(message),
});
