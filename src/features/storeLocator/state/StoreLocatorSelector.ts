import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import { StoreLocator } from '../models/StoreLocator';
import { startCase } from '../startCase';
import type { StoreLocatorState } from './storeLocatorReducer';

interface State {
  storeLocator?: StoreLocatorState;
}

const getLocationList = createSelector(
  (state: State) => state.storeLocator?.location,
  (location) => (location ? ObjectMapper.deserialize(StoreLocator, location) : undefined),
);

export const StoreLocatorSelector = {
  getLocationDropdownList: createSelector(getLocationList, (location) =>
    (location?.regions.regions ?? []).map(({ isoCode, name }) => ({
      value: isoCode,
      label: startCase(name),
    })),
  ),
  getServiceList: createSelector(getLocationList, (location) => location?.pointOfServicess ?? []),
  isLoading: (state: State) => state.storeLocator?.loaders.location ?? false,
  getError: (state: State) => state.storeLocator?.error.location ?? '',
  getStoreList: createSelector(
    (state: State) => state.storeLocator?.storeList,
    (stores) => ObjectMapper.deserializeArray(StoreModel, stores ?? []),
  ),
};
