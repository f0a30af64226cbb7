import { takeEvery } from 'redux-saga/effects';
import { BLService } from '@/api/broadleaf/BLService';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { request } from '@/store/request';
import { HomeActions, HomeActionTypes } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const { HOME } = HomeActionTypes;

const getShippingThreshold = request({
  name: 'Shipping thresholds',
  isPublic: true,
  call: async () => (await BLService.instance.getShippingThreshold()) as ShippingMethod[],
  success: HomeActions.getShippingThresholdSucess,
  failure: HomeActions.getShippingThresholdFailure,
});

const getIsInStockSSEActive = request({
  name: 'Live stock flag',
  isPublic: true,
  call: async () => (await BLService.instance.getInstockSSEData()) as { isSSEActive: boolean },
  success: ({ isSSEActive }) => HomeActions.getIsSSEActiveSuccess(isSSEActive),
  failure: HomeActions.getIsSSEActiveFailure,
});

export function* watchGetCMSPageData(): Generator {
  yield* watchSharedRequests();
  yield takeEvery(HOME.SHIPPING_THRESHOLD, getShippingThreshold);
  yield takeEvery(HOME.FETCH_IS_SSE_ACTIVE, getIsInStockSSEActive);
}
