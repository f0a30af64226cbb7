import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { PlaceRecord } from '@/api/CommonService';
import { isHybris } from '@/root';
import { StoreLocatorActionTypes } from './StoreLocatorActions';

type Json = Record<string, unknown>;

export interface StoreLocatorState {
  /** All stores of the country with its regions, as last answered. */
  location: Json | null;
  error: { location: string };
  loaders: { location: boolean };
  /** The country's regions, and where the cart can be collected: in the Broadleaf root only. */
  cityList?: PlaceRecord[];
  storeList?: Json[];
}

const initialStoreLocatorState: StoreLocatorState = {
  location: null,
  error: { location: '' },
  loaders: { location: false },
  ...(!isHybris && { cityList: [], storeList: [] }),
};

interface Outcome<Payload> extends UnknownAction {
  payload: Payload;
  error: string;
}

const { GET_LOCATION, STORE_LIST_FETCH }: Record<string, Record<string, string>> = StoreLocatorActionTypes;

export const storeLocatorReducer = createReducer(initialStoreLocatorState, (builder) => {
  builder
    .addCase(GET_LOCATION.FETCH_GET_LOCATION, (state) => {
      state.error.location = '';
      state.loaders.location = true;
    })
    .addCase(GET_LOCATION.FETCH_GET_LOCATION_SUCCESS, (state, { payload }: Outcome<Json>) => {
      state.location = payload;
      state.error.location = '';
      state.loaders.location = false;
    })
    .addCase(GET_LOCATION.FETCH_GET_LOCATION_FAILURE, (state, { error }: Outcome<Json>) => {
      state.loaders.location = false;
      state.error.location = error;
    });
  if (isHybris) return;
  builder
    .addCase(GET_LOCATION.FETCH_GET_CITY_LIST_SUCCESS, (state, { payload }: Outcome<PlaceRecord[]>) => {
      state.cityList = payload;
    })
    .addCase(STORE_LIST_FETCH.FETCH_STORE_LIST_SUCCESS, (state, { payload }: Outcome<Json[]>) => {
      state.storeList = payload;
    });
});
