import { createReducer } from '@reduxjs/toolkit';
import { CommonActionTypes } from '@/store/CommonActions';

export const initialFavouriteState = {};

export const favouriteReducer = createReducer(initialFavouriteState, (builder) => {
  builder.addCase(CommonActionTypes.RESET_USER_STATE, () => initialFavouriteState);
});
