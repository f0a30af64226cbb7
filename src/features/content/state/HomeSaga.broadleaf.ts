/*
 * Connects the home screen's requests to the Broadleaf cart repository: the live stock flag
 * through the shared watchers, the delivery thresholds through a watcher of its own. Each
 * takeEvery forks, so watchHome reaches its last line.
 */
import { takeEvery } from 'redux-saga/effects';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { request } from '@/store/request';
import { HomeActions } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const getShippingThreshold = request(HomeActions.getShippingThreshold, {
  isPublic: true,
  call: async () => (await BLCartRepository.getShippingThresholds()) as ShippingMethod[],
});

export function* watchHome(): Generator {
  yield* watchSharedRequests(BLCartRepository.getLiveStockFlag);
  yield takeEvery(HomeActions.getShippingThreshold, getShippingThreshold);
}
