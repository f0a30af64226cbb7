import { createReducer } from '@reduxjs/toolkit';
import { isHybris } from '@/root';
import { CommonActionTypes } from '@/store/CommonActions';

export const initialOvantiPayState = { toolTipShown: false };

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  if (!isHybris) builder.addCase(CommonActionTypes.RESET_USER_STATE, () => initialOvantiPayState);
});
