import type { PlaceRecord } from '@/api/CommonService';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { StoreModel } from '@/models/StoreModel';
import type { RequestCallback } from '@/store/request';
import type { StoreLocator } from '../models/StoreLocator';

const PREFIX = 'StoreLocator/';

/** The lists of cities and stores are asked for in the Broadleaf root only. */
export const StoreLocatorActionTypes = {
  GET_LOCATION: {
    FETCH_GET_LOCATION: `${PREFIX}FETCH_GET_LOCATION`,
    FETCH_GET_LOCATION_SUCCESS: `${PREFIX}FETCH_GET_LOCATION_SUCCESS`,
    FETCH_GET_LOCATION_FAILURE: `${PREFIX}FETCH_GET_LOCATION_FAILURE`,
    FETCH_GET_CITY_LIST: `${PREFIX}FETCH_GET_CITY_LIST`,
    FETCH_GET_CITY_LIST_SUCCESS: `${PREFIX}FETCH_GET_CITY_LIST_SUCCESS`,
    FETCH_GET_CITY_LIST_FAILURE: `${PREFIX}FETCH_GET_CITY_LIST_FAILURE`,
  },
  STORE_LIST_FETCH: {
    FETCH_STORE_LIST: `${PREFIX}FETCH_STORE_LIST`,
    FETCH_STORE_LIST_SUCCESS: `${PREFIX}FETCH_STORE_LIST_SUCCESS`,
    FETCH_STORE_LIST_FAILURE: `${PREFIX}FETCH_STORE_LIST_FAILURE`,
  },
} as const;

const { GET_LOCATION, STORE_LIST_FETCH } = StoreLocatorActionTypes;

export interface StoreListPayload {
  /** The brand of the stores; this shop's own by default. */
  concept?: string;
  callback?: RequestCallback;
}

export const StoreLocatorActions = {
  StoreLocatorActionTypes,
  getLocation: () => ({ type: GET_LOCATION.FETCH_GET_LOCATION }),
  getLocationSuccess: (location: StoreLocator) => ({
    type: GET_LOCATION.FETCH_GET_LOCATION_SUCCESS,
    payload: ObjectMapper.serialize(location),
  }),
  getLocationFailure: (error: string) => ({ type: GET_LOCATION.FETCH_GET_LOCATION_FAILURE, error }),
  getCityList: () => ({ type: GET_LOCATION.FETCH_GET_CITY_LIST }),
  getCityListSuccess: (payload: PlaceRecord[]) => ({
    type: GET_LOCATION.FETCH_GET_CITY_LIST_SUCCESS,
    payload,
  }),
  getCityListFailure: (error: string) => ({ type: GET_LOCATION.FETCH_GET_CITY_LIST_FAILURE, error }),
  getStoreList: (payload: StoreListPayload = {}) => ({ type: STORE_LIST_FETCH.FETCH_STORE_LIST, payload }),
  getStoreListSuccess: (stores: StoreModel[]) => ({
    type: STORE_LIST_FETCH.FETCH_STORE_LIST_SUCCESS,
    payload: stores.map(ObjectMapper.serialize),
  }),
  getStoreListFailure: (error: string) => ({ type: STORE_LIST_FETCH.FETCH_STORE_LIST_FAILURE, error }),
};
