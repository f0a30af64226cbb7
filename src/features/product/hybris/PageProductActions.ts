import { createAction } from '@reduxjs/toolkit';
import type { SavedProduct } from './pageProductReducer';
import { slotActions } from './slotActions';

const PREFIX = 'PageProduct/';

/** Actions of the product page's slot in the store. */
export const PageProductActions = {
  ...slotActions(PREFIX),
  keyBenefitsLoaded: createAction<unknown>(`${PREFIX}FETCH_KEY_BENEFITS_SUCCESS`),
  /** Restores a product and its choice when the shopper returns to its page from another product. */
  restoreProduct: createAction<SavedProduct>(`${PREFIX}PUT_BACK`),
};
