import { createReducer } from '@reduxjs/toolkit';
import { isHybris } from '@/app/root';
import { CommonActionTypes } from '@/app/store/CommonActions';

export const initialOvantiPayState = { toolTipShown: false };

export const ovantiPayReducer = createReducer(initialOvantiPayState, (builder) => {
  if (!isHybris) builder.addCase(CommonActionTypes.RESET_USER_STATE, () => initialOvantiPayState);
});
