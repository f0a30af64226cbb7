/*
 * Reads and writes a customer's newsletters, reviews and feedback, and reads the referral
 * discount, through `CommerceClient`. Reviews and feedback topics are turned into models, while
 * subscriptions and the discount are passed on as they arrive. Reading and deleting reviews share
 * `reviewChanges`: a removal noted by the one is applied to the list that the other gives. Paths
 * come from `sitePath`, or for reviews from `shopperPath`, which has to be awaited.
 */
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { acceptedChanges } from '@/store/acceptedChanges';
import { readEach } from '@/utils/readEach';
import { Feedback } from '../models/Feedback';
import { OwnReview } from '../models/OwnReview';
import type { Newsletter } from './NewslettersTypes';

type Fields = Record<string, unknown>;

interface ReferralDiscount {
  discount?: string;
  referralEnabled?: boolean;
  socialMediaMessage?: string;
}

interface SubscriptionRecord {
  isSelected: boolean;
  qrtConceptData?: Omit<Newsletter, 'isSelected'>;
}

const apiNames = callNames.customer;
const reviewChanges = acceptedChanges('reviews');
const { sitePath, shopperPath } = CommonService;

const read = (path: string, apiName: string): Promise<Fields> => CommerceClient.get(path, {}, { apiName });

/** A customer's newsletters, messages and reviews, which the Hybris back end keeps for both roots. */
export const CustomerCareRepository = {
  // The records stay raw, so the caller has to cope with an entry that has no shop or an odd flag.
  getSubscriptions: (): Promise<SubscriptionRecord[]> =>
    CommerceClient.get(sitePath('customer/subscriptions'), undefined, {
      apiName: apiNames.getSubscriptions,
      expects: 'list',
    }),
  updateSubscriptions(communications: unknown): Promise<unknown> {
    const data = { communications, language: ConfigHelper.getLanguage() };
    // The answer has to carry `subscriptionResult`. A refusal can come in a successful response,
    // and the tests of the newsletters expect saving to reject then.
    return CommerceClient.post(sitePath('customer/subscriptions'), data, undefined, {
      apiName: apiNames.updateSubscriptions,
      expects: ['subscriptionResult'],
    });
  },

  async getReviews(): Promise<OwnReview[]> {
    const reviews = await CommerceClient.get<{ id: string }[]>(
      await shopperPath('reviews'),
      { fields: 'FULL' },
      { apiName: apiNames.fetchReviews, expects: 'list', mayBeNone: 'missing' },
    );
    // Noted removals are applied to the raw records, by their `id`, before these become models.
    return readEach(reviewChanges.applyTo(reviews), (review) => readModel(OwnReview, review));
  },
  // The removal is tied to the request, so that a review deleted here doesn't return with a list
  // that still has it. If the path can't be made, the await throws first and nothing is noted.
  deleteReview: async (reviewId: string): Promise<unknown> =>
    reviewChanges.noteRemovalAfter(
      CommerceClient.delete(
        await shopperPath('reviews'),
        { fields: 'FULL', reviewId, returnListFlag: true },
        { apiName: apiNames.deleteReview, isRepeatable: true },
      ),
      reviewId,
    ),

  getFeedbackTopics: async (): Promise<Feedback> =>
    readModel(Feedback, await read(sitePath('customer/feedback'), apiNames.addFeedback)),
  sendFeedback(data: Fields): Promise<Fields> {
    // Topics and feedback share a path and a call name; only the method tells reading from
    // sending.
    const apiName = apiNames.addFeedback;
    return CommerceClient.post(sitePath('customer/feedback'), data, { fields: 'DEFAULT' }, { apiName });
  },

  /** The discount for invited friends. */
  getReferralDiscount: (): Promise<ReferralDiscount> =>
    read(sitePath('referral/getReferralDiscount'), callNames.referral.getReferralDiscount),
};
