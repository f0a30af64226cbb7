import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';

/** Path to a product at the commerce back end, or to a part of it: "v2/zentoae/en/products/1234/reviews". */
export const productPath = (code: string, tail = '', version?: 'v2' | 'v3'): string =>
  CommonService.sitePath(`products/${encodeURIComponent(code)}${tail}`, version);

/** Maps sizes between size systems. */
export const fetchSizeMapping = (categoryCode: string): Promise<object> =>
  CommerceClient.get(
    CommonService.sitePath(`facets/filter/facet-mapping/${encodeURIComponent(categoryCode)}`),
    { fields: 'FULL' },
    { apiName: callNames.products.getFacetMapping },
  );

/** The product calls that both roots make. */
export const productCalls = {
  setOutOfStockNotify: (code: string, notifyEmail: string): Promise<unknown> =>
    CommerceClient.post(
      CommonService.sitePath(`products/outofstockNotifyEmail/${encodeURIComponent(code)}`),
      undefined,
      { fields: 'FULL', notifyEmail },
      { apiName: callNames.products.setOutOfStockNotify },
    ),
  addProductReview: (code: string, review: object): Promise<unknown> =>
    CommerceClient.post(
      productPath(code, '/reviews'),
      review,
      { fields: 'DEFAULT' },
      { apiName: callNames.products.addProductReview },
    ),
  updateProductReviewUsefulness: (reviewId: string, isUseful: boolean): Promise<unknown> =>
    CommerceClient.post(
      CommonService.sitePath('products/updateReviewUsefullness'),
      { appId: ConfigHelper.getAppId(), reviewId, useful: String(isUseful) },
      undefined,
      { apiName: callNames.products.updateProductReviewUsefulness },
    ),
};
