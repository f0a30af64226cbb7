import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import type { Json, ProductReview, ReviewData } from '../state/HomeActions';

const { sitePath, shopperPath } = CommonService;
const reviewsPath = () => shopperPath('productreviews');

/** Data on the home page and its neighbours that isn't content. */
export const ShopFrontRepository = {
  getNavigation: (): Promise<Json> => CommerceClient.instance.get(sitePath('navigation')),
  getStockFlag: (): Promise<{ isSSEActive: boolean }> => CommerceClient.instance.get(sitePath('stock/sse')),
  getProductsToReview: async (): Promise<ReviewData> => CommerceClient.instance.get(await reviewsPath()),
  saveProductReview: async (review: ProductReview): Promise<unknown> =>
    CommerceClient.instance.post(await reviewsPath(), review, undefined, {
      apiName: HybrisApiNames.products.addProductReview,
      promises: 'record',
    }),
};
