import { takeEvery } from 'redux-saga/effects';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { request } from '@/store/request';
import { HomeActions, HomeActionTypes } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const { HOME } = HomeActionTypes;

const getShippingThreshold = request({
  name: 'Shipping thresholds',
  isPublic: true,
  call: async () => (await BLCartRepository.getShippingThreshold()) as ShippingMethod[],
  success: HomeActions.getShippingThresholdSucess,
  failure: HomeActions.getShippingThresholdFailure,
});

const getIsInStockSSEActive = request({
  name: 'Live stock flag',
  isPublic: true,
  call: async () => (await BLCartRepository.getInstockSSEData()) as { isSSEActive: boolean },
  success: ({ isSSEActive }) => HomeActions.getIsSSEActiveSuccess(isSSEActive),
  failure: HomeActions.getIsSSEActiveFailure,
});

export function* watchGetCMSPageData(): Generator {
  yield* watchSharedRequests();
  yield takeEvery(HOME.SHIPPING_THRESHOLD, getShippingThreshold);
  yield takeEvery(HOME.FETCH_IS_SSE_ACTIVE, getIsInStockSSEActive);
}
