import type { Tender } from '@/features/cart/models/Tender';
import { getPaymentModeNameForGA } from '@/features/orders/payment/modeTexts';
import { paymentModes } from '@/features/orders/payment/paymentModes';

const OWN_MONEY: Record<Tender['kind'], string> = {
  wallet: paymentModes.MY_CREDIT,
  credit: paymentModes.MY_CREDIT,
  giftCard: paymentModes.GIFT_CARD,
  points: paymentModes.LOYALTY_PAYMENT,
  voucher: paymentModes.VOUCHER,
  creditVoucher: paymentModes.DCN_VOUCHER,
};

/** How an order is paid, in one word for reports. */
export function reportedMode(tenders: readonly Pick<Tender, 'kind'>[], total: number, mode: string): string {
  const [own, ...more] = new Set(tenders.map(({ kind }) => OWN_MONEY[kind]));
  if (!own) return getPaymentModeNameForGA(mode);
  if (more.length > 0) return 'mixed';
  if (total <= 0) return getPaymentModeNameForGA(own);
  return mode === paymentModes.COD ? 'mixed_cod' : 'mixed_prepaid';
}
