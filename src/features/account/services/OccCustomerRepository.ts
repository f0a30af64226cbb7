/*
 * Makes the customer calls from parts that the caller supplies: site, language and user for the
 * path, and the query parameters. Nothing is looked up or added here, so a parameter such as the
 * app's id has to be in `params` already, as `ownReviews` does it. Small functions build the
 * paths, and answers become models except for the two posts, whose answers are passed on unread.
 */
import { CommerceClient } from '@/api/CommerceClient';
import type { BasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Feedback } from '../models/Feedback';
import { OwnReview } from '../models/OwnReview';
import { ReferralDiscount } from '../models/ReferralDiscount';
import { Subscription } from '../models/Subscription';

type Fields = Record<string, unknown>;

/**
 * `userId` matters only to the calls for reviews, and `data` only to the two that post.
 */
interface CustomerRequest {
  pathParams: BasePathParams & { userId?: string };
  params: Fields;
  data?: Fields;
}

const names = HybrisApiNames.customer;

/**
 * Reading and saving share this path, so the two can't drift apart.
 */
const subscriptions = ({ siteId, language }: BasePathParams): string =>
  `v2/${siteId}/${language}/customer/subscriptions`;

/**
 * Paths below the shopper's own record. The user id is encoded because it may hold characters with
 * a meaning in an address: "a/b" becomes "a%2Fb" and stays one segment. Callers have to give a
 * `userId`, though the type lets them leave it out.
 */
const own = ({ siteId, language, userId = '' }: CustomerRequest['pathParams'], tail: string): string =>
  `v2/${siteId}/${language}/users/${encodeURIComponent(userId)}/${tail}`;
const feedback = ({ siteId, language }: BasePathParams): string =>
  `v2/${siteId}/${language}/customer/feedback`;

/**
 * Used for the list and for the answer to a deletion, which have the same shape. A missing
 * `reviews` field counts as no reviews.
 */
const readReviews = ({ reviews = [] }: { reviews?: Fields[] }): OwnReview[] =>
  ObjectMapper.deserializeArray(OwnReview, reviews);

/** A customer's choices at the Hybris back end, for both roots. */
export const OccCustomerRepository = {
  async getSubscriptions({ pathParams, params }: CustomerRequest): Promise<Subscription> {
    const answer = await CommerceClient.instance.get(subscriptions(pathParams), params, {
      apiName: names.getSubscriptions,
    });
    return ObjectMapper.deserialize(Subscription, answer);
  },
  // Resolves with the raw answer, so a `subscriptionResult` of false doesn't reject here.
  updateSubscriptions: ({ pathParams, params, data }: CustomerRequest) =>
    CommerceClient.instance.post<{ subscriptionResult?: boolean }>(subscriptions(pathParams), data, params, {
      apiName: names.updateSubscriptions,
    }),

  getReviews: async ({ pathParams, params }: CustomerRequest): Promise<OwnReview[]> =>
    readReviews(
      await CommerceClient.instance.get(own(pathParams, 'reviews'), params, { apiName: names.fetchReviews }),
    ),
  /** Gives the reviews that are left. */
  deleteReview: async ({ pathParams, params }: CustomerRequest): Promise<OwnReview[]> =>
    readReviews(
      await CommerceClient.instance.request(
        { method: 'delete', url: own(pathParams, 'reviews'), params },
        { apiName: names.deleteReview, isRepeatable: true },
      ),
    ),

  getFeedback: async ({ pathParams, params }: CustomerRequest): Promise<Feedback> =>
    ObjectMapper.deserialize(
      Feedback,
      await CommerceClient.instance.get(feedback(pathParams), params, { apiName: names.addFeedback }),
    ),
  addFeedback: ({ pathParams, params, data }: CustomerRequest) =>
    CommerceClient.instance.post<Fields>(feedback(pathParams), data, params, { apiName: names.addFeedback }),

  /** The discount for invited friends. */
  getReferralDiscount: async ({ pathParams, params }: CustomerRequest): Promise<ReferralDiscount> =>
    ObjectMapper.deserialize(
      ReferralDiscount,
      await CommerceClient.instance.get(
        `v2/${pathParams.siteId}/${pathParams.language}/referral/getReferralDiscount`,
        params,
        { apiName: HybrisApiNames.referral.getReferralDiscount },
      ),
    ),
};
