import type { Promised } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { Status } from '@/models/Status';
import { ModularProducts } from '../models/ModularProducts';
import { PricePromotion } from '../models/PricePromotion';
import { RecentlyViewed } from '../models/RecentlyViewed';
import { SameDayDeliveryModel } from '../models/SameDayDeliveryModel';
import { SizeGuide } from '../models/SizeGuide';

export type Json = Record<string, unknown>;

export interface ProductRequest {
  pathParams: BasePathParams & {
    productId?: string;
    sizeGuideCode?: string;
    categoryCode?: string;
    userId?: string;
  };
  /** Query fields. */
  params?: Json;
  /** The form of the calls that write. */
  data?: Json;
}

type ApiNames = typeof HybrisApiNames.products & typeof HybrisApiNames.areaSelection;
const apiNames: ApiNames = { ...HybrisApiNames.products, ...HybrisApiNames.areaSelection };

/** A call of the product API. "{productId}" is replaced by the request's id. */
export const productCall =
  <Answer = Json>(name: keyof ApiNames, path: string, method: 'get' | 'post' = 'get', promises?: Promised) =>
  ({ pathParams, params, data }: ProductRequest): Promise<Answer> => {
    const url = path.replace(/\{(\w+)\}/g, (_, part: keyof ProductRequest['pathParams']) =>
      encodeURIComponent(pathParams[part] ?? ''),
    );
    return CommerceClient.request<Answer>(
      { method, url, params, data },
      { apiName: apiNames[name], promises },
    );
  };

/** A call whose answer is read into a model. */
export const readCall = <M extends object>(type: ModelClass<M>, ...call: Parameters<typeof productCall>) => {
  const ask = productCall(...call);
  return async (request: ProductRequest): Promise<M> => ObjectMapper.deserialize(type, await ask(request));
};

const SITE = '{siteId}/{language}';
const PRODUCTS = `v2/${SITE}/products`;
const PRODUCT = `${PRODUCTS}/{productId}`;

/** The product calls that both roots make. */
export const productCalls = {
  getProduct: readCall(ProductDetail, 'getProduct', PRODUCT, 'get', ['code']),
  // These two answers stay undecoded, because only together they make a product.
  getStaticProduct: productCall('getStaticProduct', `cache/v3/${SITE}/products/{productId}`),
  getProductDynamic: productCall('getProductDynamic', `v3/${SITE}/products/{productId}`),
  getVariantDetails: readCall(ProductDetail, 'getVariantDetails', `${PRODUCT}/variantDetail`, 'get', [
    'code',
  ]),
  getPricePromotionData: readCall(PricePromotion, 'getPricePromotionData', `${PRODUCT}/pricePromotionData`),
  getSameDayDeliveryMessage: readCall(
    SameDayDeliveryModel,
    'getSameDayDeliveryMessage',
    // The back end knows this address with its empty part only.
    `${PRODUCTS}//{productId}/samedayDeliveryMessage`,
  ),
  getRecentlyViewedProducts: readCall(
    RecentlyViewed,
    'getRecentlyViewedProducts',
    `${PRODUCTS}/recentlyViewedProducts`,
  ),
  getModularProducts: readCall(ModularProducts, 'getModularProducts', `v3/${SITE}/products/{productId}`),
  getSizeGuide: readCall(SizeGuide, 'getSizeGuide', `${PRODUCTS}/sizeGuide/{sizeGuideCode}`),
  setOutOfStockNotify: readCall(
    Status,
    'setOutOfStockNotify',
    `${PRODUCTS}/outofstockNotifyEmail/{productId}`,
    'post',
  ),
  addProductReview: readCall(Status, 'addProductReview', `${PRODUCT}/reviews`, 'post'),
  updateProductReviewUsefulness: productCall(
    'updateProductReviewUsefulness',
    `${PRODUCTS}/updateReviewUsefullness`,
    'post',
  ),
};
