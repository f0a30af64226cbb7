import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { saveReviews } from '@/features/home/reviews/saveReviews';
import type { ReviewService as Service } from './ReviewServiceTypes';

export const ReviewService: Service = {
  async before(orderId) {
    const { siteId, language, userId } = await CommonService.getUserBasePathParams();
    const found = await CommerceClient.instance.get<{ product: { code: string }; rating: number }[]>(
      `v2/${siteId}/${language}/users/${userId}/orderreviews`,
      { appId: ConfigHelper.getAppId(), orderId },
      { apiName: HybrisApiNames.customer.fetchReviews },
    );
    return found.map(({ product: { code }, rating }) => ({ code, rating }));
  },
  save: (_order, judgements) => saveReviews(judgements),
};
