import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';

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
  /** The body of the calls that write. */
  data?: Json;
}

type ApiNames = typeof callNames.products & typeof callNames.areaSelection;
const apiNames: ApiNames = { ...callNames.products, ...callNames.areaSelection };

/** A call of the product API. "{productId}" is replaced by the request's id. */
export const productCall =
  <Answer = Json>(name: keyof ApiNames, path: string, method: 'get' | 'post' = 'get', expects?: Expected) =>
  ({ pathParams, params, data }: ProductRequest): Promise<Answer> => {
    const url = path.replace(/\{(\w+)\}/g, (_, part: keyof ProductRequest['pathParams']) =>
      encodeURIComponent(pathParams[part] ?? ''),
    );
    return CommerceClient.request<Answer>(
      { method, url, params, data },
      { apiName: apiNames[name], expects },
    );
  };

/** A call whose answer is read into a model. */
export const modelCall = <M extends object>(type: ModelClass<M>, ...call: Parameters<typeof productCall>) => {
  const fetchJson = productCall(...call);
  return async (request: ProductRequest): Promise<M> =>
    ObjectMapper.deserialize(type, await fetchJson(request));
};

const PRODUCTS = 'v2/{siteId}/{language}/products';

/** The product calls that both roots make. */
export const productCalls = {
  setOutOfStockNotify: productCall(
    'setOutOfStockNotify',
    `${PRODUCTS}/outofstockNotifyEmail/{productId}`,
    'post',
  ),
  addProductReview: productCall('addProductReview', `${PRODUCTS}/{productId}/reviews`, 'post'),
  updateProductReviewUsefulness: productCall(
    'updateProductReviewUsefulness',
    `${PRODUCTS}/updateReviewUsefullness`,
    'post',
  ),
};
