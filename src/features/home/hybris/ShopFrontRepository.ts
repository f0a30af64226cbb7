import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import type { Json, ProductReview, ReviewData } from '../state/HomeActions';

const { sitePath, shopperPath } = CommonService;
const reviewsPath = () => shopperPath('productreviews');

/** Data on the home page and its neighbours that isn't content. */
export const ShopFrontRepository = {
  getNavigation: (): Promise<Json> => CommerceClient.get(sitePath('navigation')),
  getStockFlag: (): Promise<{ isSSEActive: boolean }> => CommerceClient.get(sitePath('stock/sse')),
  getProductsToReview: async (): Promise<ReviewData> => CommerceClient.get(await reviewsPath()),
  saveProductReview: async (review: ProductReview): Promise<unknown> =>
    CommerceClient.post(await reviewsPath(), review, undefined, {
      apiName: HybrisApiNames.products.addProductReview,
    }),
};
