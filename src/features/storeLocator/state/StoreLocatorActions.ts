import { createAction } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { StoreModel } from '@/models/StoreModel';
import { requestAction } from '@/store/requestAction';
import type { StoreLocator } from '../models/StoreLocator';

export const StoreLocatorActions = {
  /** All stores of the country. */
  getLocation: requestAction<void, StoreLocator>('StoreLocator/FETCH_GET_LOCATION'),
  /** The stores in which the cart can be collected, in the Broadleaf root. */
  cartStoresRead: createAction('StoreLocator/CART_STORES_READ', (stores: StoreModel[]) => ({
    payload: stores.map(ObjectMapper.serialize),
  })),
};
