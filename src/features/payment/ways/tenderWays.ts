import type { Tender } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { isCashWay, type WayCode, wayCodes, wayOf } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';
import type { Checkout } from '../checkout/Checkout';

const CODES: Record<Tender['kind'], WayCode> = {
  wallet: wayCodes.STORE_CREDIT,
  credit: wayCodes.STORE_CREDIT,
  points: wayCodes.LOYALTY_PAYMENT,
  giftCard: wayCodes.GIFT_CARD,
  voucher: wayCodes.VOUCHER,
  creditVoucher: wayCodes.DCN_VOUCHER,
};

const REPORTED_CODES = { ...CODES, wallet: wayCodes.MY_CREDIT, credit: wayCodes.MY_CREDIT };

const getReportedName = (code: string): string => wayOf(code)?.reportedAs ?? code;

/** Way to pay for an order that wallet, points or gift cards cover. Broadleaf wants the name of one of them. */
export function getWayForZeroTotal({ cart }: Checkout): string {
  const [tender] = getTendersAndCodes(cart);
  return isHybris || !tender ? wayCodes.ZERO_COST : CODES[tender.kind];
}

/** The order's payment in one word, for analytics: the way to pay, what pays for all of it, or a mixture. */
export function getReportedWay(
  tenders: readonly Pick<Tender, 'kind'>[],
  total: number,
  code: string,
): string {
  const [tenderCode, ...otherCodes] = new Set(tenders.map(({ kind }) => REPORTED_CODES[kind]));
  if (!tenderCode) return getReportedName(code);
  if (otherCodes.length > 0) return 'mixed';
  if (total <= 0) return getReportedName(tenderCode);
  return isCashWay(code) ? 'mixed_cod' : 'mixed_prepaid';
}
