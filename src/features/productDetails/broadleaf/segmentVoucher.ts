import { ConfigHelper } from '@/config/ConfigHelper';
import type { VoucherItem } from '@/features/content/models/SegmentVoucherAPI';

/** The voucher for a member's tier. New shoppers get others than returning ones. */
export function segmentVoucherDetails<Voucher extends Pick<VoucherItem, 'userSegment'>>(
  vouchers: readonly Voucher[],
  tier = '',
  segments: readonly string[] = [],
): Voucher | undefined {
  if (!tier) return undefined;
  const isNew = segments.includes(`${ConfigHelper.getBlcAppId()}newcustomersegment`);
  const segmentName = `${isNew ? 'user' : ''}_${tier}`.toLowerCase();
  return vouchers.find(({ userSegment: [segment = ''] }) => segment.toLowerCase() === segmentName);
}
