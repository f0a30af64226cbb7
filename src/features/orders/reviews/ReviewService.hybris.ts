import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { saveReviews } from '@/features/content/reviews/saveReviews';
import { readEach } from '@/utils/readEach';
import type { ReviewService as Service } from './ReviewServiceTypes';

export const ReviewService: Service = {
  async getReviews(orderId) {
    const reviews = await CommerceClient.get<{ product: { code: string }; rating: number }[]>(
      await CommonService.shopperPath('orderreviews'),
      { orderId },
      { apiName: callNames.customer.fetchReviews, expects: 'list', mayBeNone: true },
    );
    return readEach(reviews, ({ product: { code }, rating }) => ({ code, rating }));
  },
  save: (_order, judgements) => saveReviews(judgements),
};
