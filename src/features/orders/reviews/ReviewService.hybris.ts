import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { saveReviews } from '@/features/content/reviews/saveReviews';
import { readEach } from '@/utils/readEach';
import type { ReviewService as Service } from './ReviewServiceTypes';

/** Purchases in stores have another name for the product. */
type ReviewRecord = Partial<Record<'product' | 'productData', { code: string }>> & { rating: number };

export const ReviewService: Service = {
  async getReviews(orderId) {
    const reviews = await CommerceClient.get<ReviewRecord[]>(
      await CommonService.shopperPath('orderreviews'),
      { orderId },
      { apiName: callNames.customer.fetchReviews, expects: 'list', mayBeNone: true },
    );
    return readEach(reviews, ({ productData, product = productData, rating }) => ({
      code: product!.code,
      rating,
    }));
  },
  save: (_order, judgements) => saveReviews(judgements),
};
