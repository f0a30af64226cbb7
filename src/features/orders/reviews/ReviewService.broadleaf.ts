import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { customerId } from '@/features/session/broadleaf/customerId';
import { attempt } from '@/features/session/state/attempt';
import type { ReviewService as Service } from './ReviewServiceTypes';

const requestReviews = <Answer>(method: string, fields: object, options?: RequestOptions): Promise<Answer> =>
  BLCustomerClient.request(
    {
      method,
      url: `api/customer/customers/${encodeURIComponent(customerId())}/reviews`,
      headers: blHeaders.context(),
      ...fields,
    },
    options,
  );

export const ReviewService: Service = {
  async getReviews(orderId) {
    const reviews = await requestReviews<{ productId: string; rating: number }[]>(
      'get',
      { params: { orderId } },
      { expects: 'list', mayBeNone: true },
    );
    return reviews.map(({ productId, rating }) => ({ code: productId, rating }));
  },
  // All reviews are saved together, or none.
  async save(orderId, judgements) {
    const records = judgements.map(({ code, ...review }) => ({ productId: code, ...review }));
    const data = { customerId: customerId(), orderId, reviews: records };
    const isSaved = await attempt('Reviewing products', () => requestReviews('post', { data }));
    return isSaved ? [] : judgements.map(({ code }) => code);
  },
};
