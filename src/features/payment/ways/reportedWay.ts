import type { Tender } from '@/features/cart/models/Tender';
import { wayCodes, wayOf } from '@/features/orders/waysToPay';

const TENDER_NAMES: Record<Tender['kind'], string> = {
  wallet: wayCodes.MY_CREDIT,
  credit: wayCodes.MY_CREDIT,
  giftCard: wayCodes.GIFT_CARD,
  points: wayCodes.LOYALTY_PAYMENT,
  voucher: wayCodes.VOUCHER,
  creditVoucher: wayCodes.DCN_VOUCHER,
};

const reportedName = (code: string): string => wayOf(code)?.reportedAs ?? code;

/** One word for the order's payment, for reports. */
export function reportedWay(tenders: readonly Pick<Tender, 'kind'>[], total: number, code: string): string {
  const [tenderName, ...otherNames] = new Set(tenders.map(({ kind }) => TENDER_NAMES[kind]));
  if (!tenderName) return reportedName(code);
  if (otherNames.length > 0) return 'mixed';
  if (total <= 0) return reportedName(tenderName);
  return code === wayCodes.COD ? 'mixed_cod' : 'mixed_prepaid';
}
