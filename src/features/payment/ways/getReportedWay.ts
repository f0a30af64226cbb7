import type { Tender } from '@/features/cart/models/Tender';
import { isCashWay, wayCodes, wayOf } from '@/features/orders/waysToPay';
import { TENDER_CODES } from '../order/wayForZeroTotal';

const REPORTED_CODES = { ...TENDER_CODES, wallet: wayCodes.MY_CREDIT, credit: wayCodes.MY_CREDIT };

const getReportedName = (code: string): string => wayOf(code)?.reportedAs ?? code;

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
