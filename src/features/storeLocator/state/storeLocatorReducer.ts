import { createReducer } from '@reduxjs/toolkit';
import { StoreLocatorActions } from './StoreLocatorActions';

export interface StoreLocatorState {
  /** The stores in which the cart can be collected, in the Broadleaf root. */
  storeList: Record<string, unknown>[];
}

const initialStoreLocatorState: StoreLocatorState = { storeList: [] };

export const storeLocatorReducer = createReducer(initialStoreLocatorState, (builder) => {
  builder.addCase(StoreLocatorActions.cartStoresRead, (_, { payload }) => ({ storeList: payload }));
});
