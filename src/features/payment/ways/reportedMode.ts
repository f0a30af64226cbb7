import type { Tender } from '@/features/cart/models/Tender';
import { paymentModes, wayOf } from '@/features/orders/waysToPay';

const OWN_MONEY: Record<Tender['kind'], string> = {
  wallet: paymentModes.MY_CREDIT,
  credit: paymentModes.MY_CREDIT,
  giftCard: paymentModes.GIFT_CARD,
  points: paymentModes.LOYALTY_PAYMENT,
  voucher: paymentModes.VOUCHER,
  creditVoucher: paymentModes.DCN_VOUCHER,
};

const reportedName = (code: string): string => wayOf(code)?.reportedAs ?? code;

/** One word for the order's payment, for reports. */
export function reportedMode(tenders: readonly Pick<Tender, 'kind'>[], total: number, mode: string): string {
  const [own, ...more] = new Set(tenders.map(({ kind }) => OWN_MONEY[kind]));
  if (!own) return reportedName(mode);
  if (more.length > 0) return 'mixed';
  if (total <= 0) return reportedName(own);
  return mode === paymentModes.COD ? 'mixed_cod' : 'mixed_prepaid';
}
