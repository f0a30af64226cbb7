import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import { StoreLocator } from '../models/StoreLocator';
import { startCase } from '../startCase';
import type { StoreLocatorState } from './storeLocatorReducer';

interface State {
  storeLocator?: StoreLocatorState;
}

const getStoresAndRegions = createSelector(
  (state: State) => state.storeLocator?.location,
  (location) => (location ? ObjectMapper.deserialize(StoreLocator, location) : undefined),
);

export const StoreLocatorSelector = {
  getRegionOptions: createSelector(getStoresAndRegions, (location) =>
    (location?.regions.regions ?? []).map(({ isoCode, name }) => ({
      value: isoCode,
      label: startCase(name),
    })),
  ),
  getStores: createSelector(getStoresAndRegions, (location) => location?.pointOfServicess ?? []),
  isLoading: (state: State) => state.storeLocator?.loaders.location ?? false,
  getError: (state: State) => state.storeLocator?.error.location ?? '',
  getCartStores: createSelector(
    (state: State) => state.storeLocator?.storeList,
    (stores) => ObjectMapper.deserializeArray(StoreModel, stores ?? []),
  ),
};
