import { takeEvery } from 'redux-saga/effects';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { segmentRequest } from '../transform/audience';
import { fetchSegmentVoucher } from './segmentVoucher';

const { FETCH_USER_SEGMENTATION, FETCH_USER_SEGMENTATION_DONE } = UserActionTypes.USER;

function followSegmentation({ type }: { type: string }): void {
  segmentRequest.isRunning = type === FETCH_USER_SEGMENTATION;
}

/** Requests of the home screens of both roots. */
export function* watchSharedRequests(): Generator {
  yield takeEvery([FETCH_USER_SEGMENTATION, FETCH_USER_SEGMENTATION_DONE], followSegmentation);
  yield takeEvery(UserActionTypes.SEGMENT_AMPLIANCE_VOCHER.FETCH, fetchSegmentVoucher);
}
