import { list, model, text, texts } from '@/models/model';

export class VoucherItem extends model('VoucherItem', {
  /** "all-users" means everybody. */
  userSegment: texts(),
  catCode: text(),
  title: text(),
  voucherCode: text(),
}) {}

/** Vouchers that editors offer to user segments. */
export class SegmentVoucherAPI extends model('segmentVoucherAPI', {
  items: list(() => VoucherItem),
}) {}
