import { createReducer } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/app/store/CommonActions';

export const initialSubscriptionState = {};

export const subscriptionReducer = createReducer(initialSubscriptionState, (builder) => {
  builder.addCase(CommonActionTypes.RESET_USER_STATE, () => initialSubscriptionState);
});
