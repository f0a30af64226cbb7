import { createAction } from '@reduxjs/toolkit';

/** Actions that several slices handle. */
export const CommonActions = {
  resetUserState: createAction('Common/RESET_USER_STATE'),
  resetProductState: createAction('Common/RESET_PRODUCT_STATE'),
  forgetSearch: createAction<string>('Common/FORGET_SEARCH'),
};
