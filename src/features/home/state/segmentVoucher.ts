import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import type { SegmentVoucherAPI } from '../models/SegmentVoucherAPI';
import { CmsPageService } from '../services/CmsPageService';

const loadVoucher = request<string, SegmentVoucherAPI>({
  name: 'Vouchers for segments',
  call: CmsPageService.getAmplienceVoucherAPI,
  success: (vouchers) => UserActions.getSegmentAmplianceVoucherSuccess(ObjectMapper.serialize(vouchers)),
  failure: UserActions.getSegmentAmplianceVoucherFailure,
});

export function* fetchSegmentVoucher({ type }: { type: string }) {
  const pageId = isHybris
    ? `${ConfigHelper.getSiteId()}-segmentvoucher`
    : ConfigHelper.getSegmentVoucherDeliveryKey();
  if (pageId) yield* loadVoucher({ type, payload: pageId });
}
