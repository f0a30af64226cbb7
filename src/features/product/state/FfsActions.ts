import { createAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import type { FfsLine } from '../models/FfsLine';
import type { FfsRequest } from '../services/FfsService';

/** Articles of the basket that a nearby store can send at once. */
export const FfsActions = {
  fetchCartFfsData: createAction<FfsRequest & { callback?: RequestCallback }>('/ffsFETCH_FFS_CART_DATA'),
  fetchCartDataSuccess: createAction<FfsLine[]>('/ffsFETCH_FFS_CART_SUCCESS'),
};
