import { put, takeEvery } from 'redux-saga/effects';
import { UserActions } from '@/features/session/state/UserActions';
import { request } from '@/store/request';
import { latestOnly } from '@/utils/latestOnly';
import { BrowseRepository } from './BrowseRepository';

const fetchEstimate = request(UserActions.fetchEstimate, {
  isPublic: true,
  call: ({ areaCode }) => BrowseRepository.getDeliveryEstimateForArea(areaCode),
});

const beginPromise = latestOnly();

/** Asks about each way to receive the order. Only the newest question about a way counts. */
const fetchDeliveryPromise = request(UserActions.fetchSLDPDeliveryPromise, {
  isPublic: true,
  async call({ data }) {
    const isCurrent = beginPromise(data.order_delivery_type);
    const promise = await BrowseRepository.getDeliveryPromise(data);
    return isCurrent() ? { [data.order_delivery_type]: promise } : {};
  },
  *after(promises) {
    yield put(UserActions.deliveryPromised(promises));
  },
});

export function* watchDeliveryPromise(): Generator {
  yield takeEvery(UserActions.fetchEstimate, fetchEstimate);
  yield takeEvery(UserActions.fetchSLDPDeliveryPromise, fetchDeliveryPromise);
}
