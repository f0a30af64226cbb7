import { ObjectMapper } from '@/models/ObjectMapper';
import type { RequestCallback } from '@/store/request';
import type { Subscription } from '../models/Subscription';

const PREFIX = 'CUSTOMER/';

export const SubscriptionActionTypes = {
  FETCH_SUBSCRIPTIONS: `${PREFIX}FETCH_SUBSCRIPTIONS`,
  FETCH_SUBSCRIPTIONS_SUCCESS: `${PREFIX}FETCH_SUBSCRIPTIONS_SUCCESS`,
  FETCH_SUBSCRIPTIONS_FAILURE: `${PREFIX}FETCH_SUBSCRIPTIONS_FAILURE`,
  TOGGLE_SUBSCRIPTION: `${PREFIX}TOGGLE_SUBSCRIPTION`,
  UPDATE_SUBSCRIPTIONS: `${PREFIX}UPDATE_SUBSCRIPTIONS`,
} as const;

export interface ToggledSubscription {
  conceptCode: string;
  isSelected: boolean;
}

export const SubscriptionActions = {
  fetchSubscriptions: () => ({ type: SubscriptionActionTypes.FETCH_SUBSCRIPTIONS }),
  fetchSubscriptionsSuccess: (subscription: Subscription) => ({
    type: SubscriptionActionTypes.FETCH_SUBSCRIPTIONS_SUCCESS,
    payload: ObjectMapper.serialize(subscription),
  }),
  fetchSubscriptionsFailure: (error: string) => ({
    type: SubscriptionActionTypes.FETCH_SUBSCRIPTIONS_FAILURE,
    error,
  }),
  /** Turns the choice that the payload names round. Nothing is saved. */
  toggleConceptSubscription: (payload: ToggledSubscription) => ({
    type: SubscriptionActionTypes.TOGGLE_SUBSCRIPTION,
    payload,
  }),
  updateSubscriptions: (payload: { communications: unknown; onCallback: RequestCallback }) => ({
    type: SubscriptionActionTypes.UPDATE_SUBSCRIPTIONS,
    payload,
  }),
};
