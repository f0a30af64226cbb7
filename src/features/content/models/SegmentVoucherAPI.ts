import { list, model, text, values } from '@/models/model';

export class VoucherItem extends model('VoucherItem', {
  /** "all-users" means everybody. */
  userSegment: values(),
  catCode: text(),
  title: text(),
  voucherCode: text(),
}) {}

/** Vouchers that editors offer to user segments. */
export class SegmentVoucherAPI extends model('segmentVoucherAPI', {
  items: list(() => VoucherItem),
}) {}
