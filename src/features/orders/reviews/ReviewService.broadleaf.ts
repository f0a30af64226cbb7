import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { customerId } from '@/features/session/broadleaf/customerId';
import { attempt } from '@/features/session/state/attempt';
import type { ReviewService as Service } from './ReviewServiceTypes';

interface Reviews {
  content?: { productId: string; rating: number }[];
}

const requestReviews = <Answer>(method: string, fields: object): Promise<Answer> =>
  BLCustomerClient.request({
    method,
    url: `api/customer/customers/${encodeURIComponent(customerId())}/reviews`,
    headers: blHeaders.context(),
    ...fields,
  });

export const ReviewService: Service = {
  async getReviews(orderId) {
    const { content = [] } = await requestReviews<Reviews>('get', { params: { orderId } });
    return content.map(({ productId, rating }) => ({ code: productId, rating }));
  },
  // All reviews are saved together, or none.
  async save(orderId, judgements) {
    const records = judgements.map(({ code, ...review }) => ({ productId: code, ...review }));
    const data = { customerId: customerId(), orderId, reviews: records };
    const isSaved = await attempt('Reviewing products', () => requestReviews('post', { data }));
    return isSaved ? [] : judgements.map(({ code }) => code);
  },
};
