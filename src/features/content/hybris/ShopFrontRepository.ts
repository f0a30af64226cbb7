import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import type { Json } from '../state/HomeActions';

const { sitePath, shopperPath } = CommonService;

/** Data of the home page that comes from the commerce back end. */
export const ShopFrontRepository = {
  getNavigation: (): Promise<Json> => CommerceClient.get(sitePath('navigation')),
  getStockFlag: (): Promise<{ isSSEActive: boolean }> => CommerceClient.get(sitePath('stock/sse')),
  getProductsToReview: async (): Promise<Json[]> =>
    CommerceClient.get(await shopperPath('productreviews'), {}, { expects: 'list', mayBeNone: true }),
};
