import { createReducer } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';

export const initialReferralState = {};

export const referralReducer = createReducer(initialReferralState, (builder) => {
  builder.addCase(CommonActionTypes.RESET_USER_STATE, () => initialReferralState);
});
