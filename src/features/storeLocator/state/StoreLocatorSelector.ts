import { createSelector } from '@reduxjs/toolkit';
import { readModels } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import type { StoreLocatorState } from './storeLocatorReducer';

export const StoreLocatorSelector = {
  getCartStores: createSelector(
    ({ storeLocator }: { storeLocator: StoreLocatorState }) => storeLocator.storeList,
    (stores) => readModels(StoreModel, stores),
  ),
};
