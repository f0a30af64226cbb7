import { call, put, takeEvery, takeLatest } from 'redux-saga/effects';
import { type DeliveryPromises, UserActions } from '@/features/session/state/UserActions';
import type { DeliveryPromise } from '@/models/DeliveryPromise';
import { request } from '@/store/request';
import { BrowseRepository } from './BrowseRepository';

const fetchEstimate = request(UserActions.fetchEstimate, {
  isPublic: true,
  // A failed request clears the date of the previous area.
  call: ({ areaCode }) => BrowseRepository.getDeliveryEstimateForArea(areaCode).catch(() => undefined),
});

/** The latest request for each delivery type. Only its answer counts. */
const latestRequests: Partial<Record<string, string>> = {};

const fetchDeliveryPromise = request(UserActions.fetchSLDPDeliveryPromise, {
  isPublic: true,
  *call({ data }): Generator<unknown, DeliveryPromises, never> {
    const { order_delivery_type: deliveryType } = data;
    const requestKey = JSON.stringify(data);
    // Clears the date for other goods or another area at once, because this request may fail.
    if (latestRequests[deliveryType] !== requestKey)
      yield put(UserActions.deliveryPromised({ [deliveryType]: undefined }));
    latestRequests[deliveryType] = requestKey;
    const promise: DeliveryPromise = yield call(BrowseRepository.getDeliveryPromise, data);
    return latestRequests[deliveryType] === requestKey ? { [deliveryType]: promise } : {};
  },
  *after(promises) {
    yield put(UserActions.deliveryPromised(promises));
  },
});

export function* watchDeliveryPromise(): Generator {
  yield takeLatest(UserActions.fetchEstimate, fetchEstimate);
  yield takeEvery(UserActions.fetchSLDPDeliveryPromise, fetchDeliveryPromise);
}
