import { takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { StoreLocatorService } from '../services/StoreLocatorService';
import { StoreLocatorActions } from './StoreLocatorActions';

const fetchLocation = request(StoreLocatorActions.getLocation, {
  isPublic: true,
  call: () => StoreLocatorService.fetchStoresAndRegions(),
});

export function* watchStoreLocator(): Generator {
  yield takeLatest(StoreLocatorActions.getLocation, fetchLocation);
}
