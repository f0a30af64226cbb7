import { takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { StoreLocatorRepository } from '../services/StoreLocatorRepository';
import { fetchLocation } from './fetchLocation';
import { type StoreListPayload, StoreLocatorActions, StoreLocatorActionTypes } from './StoreLocatorActions';

const fetchCities = request({
  name: 'Cities',
  isPublic: true,
  call: () => StoreLocatorRepository.fetchCities(),
  success: StoreLocatorActions.getCityListSuccess,
  failure: StoreLocatorActions.getCityListFailure,
});

const fetchStores = request({
  name: 'Stores that hand over orders',
  isPublic: true,
  call: (payload: StoreListPayload) => StoreLocatorRepository.fetchStoreList(payload),
  success: StoreLocatorActions.getStoreListSuccess,
  failure: StoreLocatorActions.getStoreListFailure,
});

const { GET_LOCATION, STORE_LIST_FETCH } = StoreLocatorActionTypes;

export function* watchStoreLocator(): Generator {
  yield takeLatest(GET_LOCATION.FETCH_GET_LOCATION, fetchLocation);
  yield takeLatest(GET_LOCATION.FETCH_GET_CITY_LIST, fetchCities);
  yield takeLatest(STORE_LIST_FETCH.FETCH_STORE_LIST, fetchStores);
}
