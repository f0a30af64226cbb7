import { takeEvery } from 'redux-saga/effects';
import { request } from '@/store/request';
import { FfsService } from '../services/FfsService';
import { FfsActions, FfsActionTypes } from './FfsActions';

const fetchPromise = request({
  name: 'Delivery promise',
  isPublic: true,
  call: FfsService.getDeliveryPromise,
  success: FfsActions.ffsPdpDeliveryPromiseSuccess,
  failure: FfsActions.ffsPdpDeliveryPromiseFailure,
});

export function* promiseWatcher(): Generator {
  yield takeEvery(FfsActionTypes.FFS.FFS_PDP_DELIVERY_PROMISE, fetchPromise);
}
