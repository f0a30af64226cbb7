import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import type { Json, ReviewData } from '../state/HomeActions';

const { sitePath, shopperPath } = CommonService;

/** Data on the home page and its neighbours that isn't content. */
export const ShopFrontRepository = {
  getNavigation: (): Promise<Json> => CommerceClient.get(sitePath('navigation')),
  getStockFlag: (): Promise<{ isSSEActive: boolean }> => CommerceClient.get(sitePath('stock/sse')),
  getProductsToReview: async (): Promise<ReviewData> =>
    CommerceClient.get(await shopperPath('productreviews')),
};
