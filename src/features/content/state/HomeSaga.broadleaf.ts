import { takeEvery } from 'redux-saga/effects';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { request } from '@/store/request';
import { flagOf } from '@/utils/flagOf';
import { HomeActions } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const getShippingThreshold = request(HomeActions.getShippingThreshold, {
  isPublic: true,
  call: async () => (await BLCartRepository.getShippingThresholds()) as ShippingMethod[],
});

const getIsInStockSSEActive = request(HomeActions.getIsSSEActive, {
  isPublic: true,
  call: async () => flagOf((await BLCartRepository.getLiveStockFlag()).isSSEActive) ?? false,
});

export function* watchHome(): Generator {
  yield* watchSharedRequests();
  yield takeEvery(HomeActions.getShippingThreshold, getShippingThreshold);
  yield takeEvery(HomeActions.getIsSSEActive, getIsInStockSSEActive);
}
