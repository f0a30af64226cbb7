import { createAction } from '@reduxjs/toolkit';
import type { RequestCallback } from '@/store/request';
import type { FfsLine } from '../models/FfsLine';
import type { FfsRequest } from '../services/FfsService';

const PREFIX = '/ffs';

const action = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const failure = (name: string) => {
  const type = PREFIX + name;
  return Object.assign((error: string) => ({ type, error }), { type });
};

type Ask = FfsRequest & { callback?: RequestCallback };

const askForPage = action<Ask>('FETCH_FFS_PDP_LABEL');

/** What a store nearby can send at once, asked for by the page that shows it. */
export const FfsActions = {
  fetchFFSPdpStoreInventory: askForPage,
  fetchFFSPdpLable: askForPage,
  fetchFFSPdpLableSuccess: action<FfsLine[]>('FETCH_FFS_PDP_LABEL_SUCCESS'),
  fetchFFSPdpLableFailure: failure('FETCH_FFS_PDP_LABEL_FAILURE'),
  resetPDPFFSState: action('RESET_FFS_PDP_PRODUCTS'),

  ffsPdpDeliveryPromise: action<{ areaCode: string; productCode: string }>('FFS_PDP_DELIVERY_PROMISE'),
  ffsPdpDeliveryPromiseSuccess: action<Record<string, unknown> | null>('FFS_PDP_DELIVERY_PROMISE_SUCCESS'),
  ffsPdpDeliveryPromiseFailure: failure('FFS_PDP_DELIVERY_PROMISE_FAILURE'),

  fetchCartFfsData: action<Ask>('FETCH_FFS_CART_DATA'),
  fetchCartDataSuccess: action<FfsLine[]>('FETCH_FFS_CART_SUCCESS'),
  fetchCartDataFailure: action<FfsLine[]>('FETCH_FFS_CART_FAILURE'),
  fetchMyListFfsData: action<Ask>('FETCH_FFS_MyList_DATA'),
  fetchMyListDataSuccess: action<FfsLine[]>('FETCH_FFS_MyList_SUCCESS'),
  fetchMyListDataFailure: action<FfsLine[]>('FETCH_FFS_MyList_FAILURE'),
};

export const FfsActionTypes = {
  FFS: {
    FETCH_FFS_PDP_LABEL: askForPage.type,
    FFS_PDP_DELIVERY_PROMISE: FfsActions.ffsPdpDeliveryPromise.type,
    FETCH_FFS_CART_DATA: FfsActions.fetchCartFfsData.type,
    FETCH_FFS_MyList_DATA: FfsActions.fetchMyListFfsData.type,
  },
} as const;
