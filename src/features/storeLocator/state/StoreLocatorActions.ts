import { createAction } from '@reduxjs/toolkit';
import { writeModel } from '@/models/model';
import type { StoreModel } from '@/models/StoreModel';

export const StoreLocatorActions = {
  /** The stores in which the cart can be collected, in the Broadleaf root. */
  cartStoresRead: createAction('StoreLocator/CART_STORES_READ', (stores: StoreModel[]) => ({
    payload: stores.map(writeModel),
  })),
};
