import { takeEvery } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { CmsPageService } from '../services/CmsPageService';
import { segmentRequest } from '../transform/audience';

const { fetchUserSegmentation, fetchUserSegmentationDone, getSegmentAmplianceVoucher } = UserActions;

function followSegmentation({ type }: { type: string }): void {
  segmentRequest.isRunning = type === fetchUserSegmentation.type;
}

/** Vouchers for groups of shoppers. Not every shop has them. */
const fetchSegmentVoucher = request(getSegmentAmplianceVoucher, {
  async call() {
    const pageId = isHybris
      ? `${ConfigHelper.getSiteId()}-segmentvoucher`
      : ConfigHelper.getSegmentVoucherDeliveryKey();
    return pageId ? CmsPageService.getAmplienceVoucherAPI(pageId) : null;
  },
});

/** Requests of the home screens of both roots. */
export function* watchSharedRequests(): Generator {
  yield takeEvery([fetchUserSegmentation, fetchUserSegmentationDone], followSegmentation);
  yield takeEvery(getSegmentAmplianceVoucher, fetchSegmentVoucher);
}
