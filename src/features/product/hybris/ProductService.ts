/*
 * Turns the plain ids that screens have into full requests for `ProductDetailService`. Variant and
 * price calls get theirs from `productRequest`, while the size guide and the recently viewed list
 * add the base path and the wanted fields here. Failures aren't caught, so callers must handle
 * them.
 */
import { CommonService } from '@/api/CommonService';
import type { RecentlyViewed } from '../models/RecentlyViewed';
import { ProductDetailService } from '../services/ProductDetailService';
import { productRequest } from '../services/productRequests';
import { shopperIdParams } from './shopperIdParams';

/** Product calls as screens make them. */
export const ProductService = {
  getVariantDetail: (productId: string) => ProductDetailService.getVariantDetails(productRequest(productId)),
  getPricePromotionData: (productId: string) =>
    ProductDetailService.getPricePromotionData(productRequest(productId)),
  async getSizeGuide(sizeGuideCode: string): Promise<string> {
    const { sizeGuideText } = await ProductDetailService.getSizeGuide({
      pathParams: { ...CommonService.getBasePathParams(), sizeGuideCode },
      params: { fields: 'FULL' },
    });
    return sizeGuideText;
  },

  /** A guest is known by the id that the recommendation engine gave this phone. */
  async getRecentlyViewedProducts(): Promise<RecentlyViewed> {
    const { userId, deviceId } = await shopperIdParams();
    // The device id is sent only when `userId` is null or undefined.
    return ProductDetailService.getRecentlyViewedProducts({
      pathParams: CommonService.getBasePathParams(),
      params: { fields: 'DEFAULT', userId: userId ?? deviceId },
    });
  },
};
