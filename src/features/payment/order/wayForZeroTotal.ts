import type { Tender } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { type WayCode, wayCodes } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import type { Checkout } from '../checkout/Checkout';

export const TENDER_CODES: Record<Tender['kind'], WayCode> = {
  wallet: wayCodes.STORE_CREDIT,
  credit: wayCodes.STORE_CREDIT,
  points: wayCodes.LOYALTY_PAYMENT,
  giftCard: wayCodes.GIFT_CARD,
  voucher: wayCodes.VOUCHER,
  creditVoucher: wayCodes.DCN_VOUCHER,
};

/** Way to pay for an order that wallet, points or gift cards cover. Broadleaf wants the name of one of them. */
export function wayForZeroTotal({ cart }: Checkout): string {
  const [tender] = getTendersAndCodes(cart);
  return isHybris || !tender ? wayCodes.ZERO_COST : TENDER_CODES[tender.kind];
}
