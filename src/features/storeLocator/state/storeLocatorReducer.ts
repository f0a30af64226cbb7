import { createReducer } from '@reduxjs/toolkit';
import { keepResponses } from '@/store/requestAction';
import { StoreLocatorActions } from './StoreLocatorActions';

type Json = Record<string, unknown>;

export interface StoreLocatorState {
  /** All stores of the country with its regions, as last answered. */
  location: Json | null;
  error: { location?: string };
  loaders: { location?: boolean };
  /** The stores in which the cart can be collected, in the Broadleaf root. */
  storeList: Json[];
}

const initialStoreLocatorState: StoreLocatorState = { location: null, error: {}, loaders: {}, storeList: [] };

export const storeLocatorReducer = createReducer(initialStoreLocatorState, (builder) => {
  keepResponses(builder, { location: StoreLocatorActions.getLocation });
  builder.addCase(StoreLocatorActions.cartStoresRead, (state, { payload }) => {
    state.storeList = payload;
  });
});
