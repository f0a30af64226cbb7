import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { Status } from '@/models/Status';
import type { RecentlyViewed } from '../models/RecentlyViewed';
import { ProductDetailRepository } from './ProductDetailRepository';
import { getSignedInUserId, productRequest } from './productRequests';

/** Product calls as screens make them. */
export const ProductService = {
  getVariantDetail: (productId: string) =>
    ProductDetailRepository.getVariantDetails(productRequest(productId)),
  getPricePromotionData: (productId: string) =>
    ProductDetailRepository.getPricePromotionData(productRequest(productId)),
  async getSizeGuide(sizeGuideCode: string): Promise<string> {
    const { sizeGuideText } = await ProductDetailRepository.getSizeGuide({
      pathParams: { ...CommonService.getBasePathParams(), sizeGuideCode },
      params: { appId: ConfigHelper.getAppId(), fields: 'FULL' },
    });
    return sizeGuideText;
  },
  setOutOfStockNotify: ({
    productId,
    notifyEmail,
  }: {
    productId: string;
    notifyEmail: string;
  }): Promise<Status> =>
    ProductDetailRepository.setOutOfStockNotify(productRequest(productId, { notifyEmail })),

  async getRecentlyViewedProducts(isVersion3 = false): Promise<RecentlyViewed> {
    const shopper = (await getSignedInUserId()) ?? (await RecommendationsService.engine.getUserId());
    const pathParams = CommonService.getBasePathParams();
    const params = { fields: 'DEFAULT', appId: ConfigHelper.getAppId() };
    return isVersion3
      ? ProductDetailRepository.getRecentlyViewedProductsV3({
          pathParams,
          params: { ...params, userId: shopper },
        })
      : ProductDetailRepository.getRecentlyViewedProducts({ pathParams, params: { ...params, id: shopper } });
  },
};
