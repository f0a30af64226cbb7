/*
 * Sends a customer's subscriptions, reviews and feedback to the back end and turns most answers
 * into models with `ObjectMapper`. Each request carries the app's id from `app()`, and the paths
 * are built here, so callers pass only the data itself. The two calls about reviews share
 * `readReviews`, because deleting also answers with a list. Saving subscriptions and sending
 * feedback give the answer unread.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Feedback } from '../models/Feedback';
import { OwnReview } from '../models/OwnReview';
import { ReferralDiscount } from '../models/ReferralDiscount';
import { Subscription } from '../models/Subscription';

type Fields = Record<string, unknown>;

const names = HybrisApiNames.customer;
const { sitePath, shopperPath } = CommonService;
/**
 * A function, so that the id is looked up at each request and not fixed when the module loads.
 */
const app = () => ({ appId: ConfigHelper.getAppId() });

/**
 * A response without `reviews` gives an empty list. The default stands in for a missing field, not
 * for null.
 */
const readReviews = ({ reviews = [] }: { reviews?: Fields[] }): OwnReview[] =>
  ObjectMapper.deserializeArray(OwnReview, reviews);

/** A customer's choices, letters and reviews, which the Hybris back end keeps for both roots. */
export const HybrisCustomerRepository = {
  async getSubscriptions(): Promise<Subscription> {
    const path = sitePath('customer/subscriptions');
    const apiName = names.getSubscriptions;
    return ObjectMapper.deserialize(
      Subscription,
      await CommerceClient.instance.get(path, app(), { apiName }),
    );
  },
  // Gives the answer as it is: the caller has to look at `subscriptionResult`, which may be
  // missing.
  updateSubscriptions(communications: unknown): Promise<{ subscriptionResult?: boolean }> {
    const data = { communications, language: ConfigHelper.getLanguage() };
    const apiName = names.updateSubscriptions;
    return CommerceClient.instance.post(sitePath('customer/subscriptions'), data, app(), { apiName });
  },

  async getReviews(): Promise<OwnReview[]> {
    const params = { ...app(), fields: 'FULL' };
    const apiName = names.fetchReviews;
    return readReviews(await CommerceClient.instance.get(await shopperPath('reviews'), params, { apiName }));
  },
  /** Gives the reviews that are left. */
  async deleteReview(reviewId: string): Promise<OwnReview[]> {
    // `returnListFlag` asks for the remaining reviews in the answer, which saves a second request
    // for the list.
    const params = { ...app(), fields: 'FULL', reviewId, returnListFlag: true };
    const apiName = names.deleteReview;
    return readReviews(
      await CommerceClient.instance.delete(await shopperPath('reviews'), params, {
        apiName,
        isRepeatable: true,
      }),
    );
  },

  async getFeedback(): Promise<Feedback> {
    // The call for reading goes by the same name as the one for sending, since both use one path.
    const apiName = names.addFeedback;
    const answer = await CommerceClient.instance.get(sitePath('customer/feedback'), app(), { apiName });
    return ObjectMapper.deserialize(Feedback, answer);
  },
  // Asks for the `DEFAULT` fields, where the calls for reviews ask for `FULL`.
  addFeedback(data: Fields): Promise<Fields> {
    const params = { ...app(), fields: 'DEFAULT' };
    const apiName = names.addFeedback;
    return CommerceClient.instance.post(sitePath('customer/feedback'), data, params, { apiName });
  },

  /** The discount for invited friends. */
  async getReferralDiscount(): Promise<ReferralDiscount> {
    const path = sitePath('referral/getReferralDiscount');
    const apiName = HybrisApiNames.referral.getReferralDiscount;
    return ObjectMapper.deserialize(
      ReferralDiscount,
      await CommerceClient.instance.get(path, app(), { apiName }),
    );
  },
};
