import { put, select, takeEvery } from 'redux-saga/effects';
import type { RootState } from '@/app/store/createStore';
import { type PayloadOf, UserActions } from '@/features/session/state/UserActions';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { UserSelector } from '@/features/session/state/UserSelector';
import { request } from '@/store/request';
import { latestOnly } from '@/utils/latestOnly';
import { BrowseRepository } from './BrowseRepository';

const fetchEstimate = request<PayloadOf<typeof UserActions.fetchEstimate>, unknown>({
  name: 'Delivery estimate',
  isPublic: true,
  call: ({ areaCode }) => BrowseRepository.getDeliveryEstimateForArea(areaCode),
  success: UserActions.fetchEstimateSuccess,
  failure: UserActions.fetchEstimateError,
  answer: () => ({ message: 'successfully fetched', isEmpty: false }),
});

const beginPromise = latestOnly();

/** Asks about each way to receive the order. Only the newest question about a way counts. */
const fetchDeliveryPromise = request<PayloadOf<typeof UserActions.fetchSLDPDeliveryPromise>, object>({
  name: 'Delivery promise',
  isPublic: true,
  async call({ data }) {
    const isCurrent = beginPromise(data.order_delivery_type);
    const promise = await BrowseRepository.getDeliveryPromise(data);
    return isCurrent() ? { [data.order_delivery_type]: promise } : {};
  },
  *after(promise) {
    const held = UserSelector.getSLDPDeliveryPromiseData((yield select()) as RootState);
    yield put(UserActions.fetchSLDPDeliveryPromiseSuccess({ ...held, ...promise }));
  },
  failure: UserActions.fetchSLDPDeliveryPromiseFailure,
});

export function* watchDeliveryPromise(): Generator {
  yield takeEvery(UserActionTypes.USER.FETCH_ESTIMATE, fetchEstimate);
  yield takeEvery(UserActionTypes.USER.FETCH_SLDP_ESTIMATE, fetchDeliveryPromise);
}
