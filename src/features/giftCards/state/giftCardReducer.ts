import { createReducer } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';

export const initialGiftCardState = {};

export const giftCardReducer = createReducer(initialGiftCardState, (builder) => {
  builder
    .addCase(CommonActionTypes.RESET_USER_STATE, () => initialGiftCardState)
    .addCase(CommonActionTypes.RESET_PRODUCT_STATE, () => initialGiftCardState);
});
