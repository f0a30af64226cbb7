import { takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { StoreLocatorRepository } from '../services/StoreLocatorRepository';
import { StoreLocatorActions } from './StoreLocatorActions';

const fetchLocation = request(StoreLocatorActions.getLocation, {
  isPublic: true,
  call: () => StoreLocatorRepository.getLocation(),
});

export function* watchStoreLocator(): Generator {
  yield takeLatest(StoreLocatorActions.getLocation, fetchLocation);
}
