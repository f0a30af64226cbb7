import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { SubscriptionActionTypes as Types } from './SubscriptionActions';

export interface SubscriptionState {
  subscription: Record<string, unknown> | null;
  loaders: { subscription: boolean };
  error: { subscription: string | null };
}

const initialSubscriptionState: SubscriptionState = {
  subscription: null,
  loaders: { subscription: false },
  error: { subscription: null },
};

interface Outcome extends UnknownAction {
  payload: Record<string, unknown>;
  error: string;
}

export const subscriptionReducer = createReducer(initialSubscriptionState, (builder) => {
  builder
    .addCase(Types.FETCH_SUBSCRIPTIONS, ({ loaders, error }) => {
      loaders.subscription = true;
      error.subscription = null;
    })
    .addCase<string, Outcome>(Types.FETCH_SUBSCRIPTIONS_SUCCESS, (state, { payload }) => {
      state.subscription = payload;
      state.loaders.subscription = false;
    })
    .addCase<string, Outcome>(Types.FETCH_SUBSCRIPTIONS_FAILURE, ({ loaders, error }, action) => {
      error.subscription = action.error;
      loaders.subscription = false;
    });
});
