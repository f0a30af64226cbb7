import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { ReferralActionTypes as Types } from './ReferralActions';

export interface ReferralState {
  referralDiscount: Record<string, unknown> | null;
  loaders: { referralDiscount: boolean };
  error: { referralDiscount: string | null };
}

const initialReferralState: ReferralState = {
  referralDiscount: null,
  loaders: { referralDiscount: false },
  error: { referralDiscount: null },
};

interface Outcome extends UnknownAction {
  payload: Record<string, unknown>;
  error: string;
}

export const referralReducer = createReducer(initialReferralState, (builder) => {
  builder
    .addCase(Types.FETCH_REFERRAL_DISCOUNT, ({ loaders, error }) => {
      loaders.referralDiscount = true;
      error.referralDiscount = null;
    })
    .addCase<string, Outcome>(Types.FETCH_REFERRAL_DISCOUNT_SUCCESS, (state, { payload }) => {
      state.referralDiscount = payload;
      state.loaders.referralDiscount = false;
    })
    .addCase<string, Outcome>(Types.FETCH_REFERRAL_DISCOUNT_FAILURE, ({ loaders, error }, action) => {
      error.referralDiscount = action.error;
      loaders.referralDiscount = false;
    });
});
