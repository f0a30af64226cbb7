/*
 * Watches the requests that the home screens of both roots make, with the stock service handed in
 * by the caller. It also records whether a segmentation request is running, which waitForShopper
 * checks before a page is asked for.
 */
import { takeEvery } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { flagOf } from '@/utils/flagOf';
import { CmsPageService } from '../services/CmsPageService';
import { segmentRequest } from '../transform/audience';
import { HomeActions } from './HomeActions';

const { fetchUserSegmentation, fetchUserSegmentationDone } = UserActions;

/**
 * Listens to both actions: the request sets the mark and its done action clears it.
 */
function markSegmentRequest({ type }: { type: string }): void {
  segmentRequest.isRunning = type === fetchUserSegmentation.type;
}

const fetchSegmentVouchers = request(HomeActions.getSegmentVouchers, {
  isPublic: true,
  async call() {
    const pageId = isHybris
      ? `${ConfigHelper.getSiteId()}-segmentvoucher`
      : ConfigHelper.getSegmentVoucherDeliveryKey();
    // Without a page id nothing is requested, and null is the answer.
    return pageId ? CmsPageService.getSegmentVouchers(pageId) : null;
  },
});

/** Requests of the home screens of both roots. Each has its own service for the live stock flag. */
export function* watchSharedRequests(getStockFlag: () => Promise<{ isSSEActive: unknown }>): Generator {
  const getIsSSEActive = request(HomeActions.getIsSSEActive, {
    isPublic: true,
    // The flag may come as a text such as 'false', which would count as true if used directly. If
    // flagOf finds no value, stock isn't live.
    call: async () => flagOf((await getStockFlag()).isSSEActive) ?? false,
  });
  yield takeEvery([fetchUserSegmentation, fetchUserSegmentationDone], markSegmentRequest);
  yield takeEvery(HomeActions.getSegmentVouchers, fetchSegmentVouchers);
  yield takeEvery(HomeActions.getIsSSEActive, getIsSSEActive);
}
