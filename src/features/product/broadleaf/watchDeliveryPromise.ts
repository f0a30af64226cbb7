import { call, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { type DeliveryPromises, UserActions } from '@/features/session/state/UserActions';
import type { DeliveryPromise } from '@/models/DeliveryPromise';
import { request } from '@/store/request';
import { BrowseRepository } from './BrowseRepository';

const fetchEstimate = request(UserActions.fetchEstimate, {
  isPublic: true,
  // The date for the place before doesn't hold, even when no answer comes for this one.
  call: ({ areaCode }) => BrowseRepository.getDeliveryEstimateForArea(areaCode).catch(() => undefined),
});

/** The newest question about each way to receive the order. Only its answer counts. */
const asked: Partial<Record<string, string>> = {};

const fetchDeliveryPromise = request(UserActions.fetchSLDPDeliveryPromise, {
  isPublic: true,
  *call({ data }): Generator<unknown, DeliveryPromises, never> {
    const { order_delivery_type: way } = data;
    const question = JSON.stringify(data);
    // The date for another place or other goods no longer holds, even when no answer comes for these.
    if (asked[way] !== question) yield put(UserActions.deliveryPromised({ [way]: undefined }));
    asked[way] = question;
    const promise: DeliveryPromise = yield call(BrowseRepository.getDeliveryPromise, data);
    return asked[way] === question ? { [way]: promise } : {};
  },
  *after(promises) {
    yield put(UserActions.deliveryPromised(promises));
  },
});

export function* watchDeliveryPromise(): Generator {
  yield takeLatest(UserActions.fetchEstimate, fetchEstimate);
  yield takeEvery(UserActions.fetchSLDPDeliveryPromise, fetchDeliveryPromise);
}
