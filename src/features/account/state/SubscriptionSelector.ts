import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Subscription } from '../models/Subscription';
import type { SubscriptionState } from './subscriptionReducer';

interface State {
  subscription: SubscriptionState;
}

export const SubscriptionSelector = {
  getSubscription: createSelector(
    ({ subscription }: State) => subscription.subscription,
    (json) => (json ? ObjectMapper.deserialize(Subscription, json) : null),
  ),
  getSubscriptionLoading: ({ subscription }: State) => subscription.loaders.subscription,
  getSubscriptionError: ({ subscription }: State) => subscription.error.subscription,
};
