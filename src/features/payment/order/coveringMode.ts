import type { Tender } from '@/features/cart/models/Tender';
import { tendersOf } from '@/features/cart/models/tenders';
import { paymentModes, type WayCode } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import type { Checkout } from '../checkout/Checkout';

const CODES: Record<Tender['kind'], WayCode> = {
  wallet: paymentModes.STORE_CREDIT,
  credit: paymentModes.STORE_CREDIT,
  points: paymentModes.LOYALTY_PAYMENT,
  giftCard: paymentModes.GIFT_CARD,
  voucher: paymentModes.VOUCHER,
  creditVoucher: paymentModes.DCN_VOUCHER,
};

/** Way to pay for orders that wallet, points or gift cards cover. Broadleaf wants the name of one of them. */
export function coveringMode({ cart }: Checkout): string {
  const [tender] = tendersOf(cart);
  return isHybris || !tender ? paymentModes.ZERO_COST : CODES[tender.kind];
}
