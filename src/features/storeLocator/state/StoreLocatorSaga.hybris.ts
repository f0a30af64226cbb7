import { takeLatest } from 'redux-saga/effects';
import { fetchLocation } from './fetchLocation';
import { StoreLocatorActionTypes } from './StoreLocatorActions';

export function* watchStoreLocator(): Generator {
  yield takeLatest(StoreLocatorActionTypes.GET_LOCATION.FETCH_GET_LOCATION, fetchLocation);
}
