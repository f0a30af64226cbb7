import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import type { StoreLocatorState } from './storeLocatorReducer';

export const StoreLocatorSelector = {
  getCartStores: createSelector(
    ({ storeLocator }: { storeLocator: StoreLocatorState }) => storeLocator.storeList,
    (stores) => ObjectMapper.deserializeArray(StoreModel, stores),
  ),
};
