/*
 * Reads the reasons for a rating and sends ratings at Broadleaf, both through one address where
 * only the method and the payload differ.
 */
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { RatingService as Service } from './RatingTypes';

/**
 * The headers are built anew for each request. What is in more comes last and would replace a
 * default of the same name.
 */
const call = <Answer>(method: string, more: object): Promise<Answer> =>
  BLCustomerClient.request<Answer>(
    { method, url: 'api/order-operations/ratings', headers: blHeaders.context(), ...more },
    { isRepeatable: true },
  );

export const RatingService: Service = {
  getCategories: (type) => call('get', { params: { type, lang: ConfigHelper.getLanguage() } }),
  send({ order, parcel, score, category, subCategory, comment }) {
    // Reasons go by id here, and stay undefined for a score without one.
    const data = {
      orderId: order,
      fulfillmentId: parcel,
      score,
      categoryId: category?.id,
      subCategoryId: subCategory?.id,
      comment,
    };
    return call('post', { data });
  },
};
