import { roundAmount } from '@/utils/money';

/** Something that lowers the amount left to pay: wallet, points, a gift card or a voucher. */
export interface Tender {
  kind: 'giftCard' | 'wallet' | 'credit' | 'points' | 'voucher' | 'creditVoucher';
  amount: number;
  /** The id for removing it: a gift card's number or id, a voucher's code, an account. */
  id?: string;
  /** Name for shoppers. */
  name?: string;
}

export type TenderKinds = readonly Tender['kind'][];

export const sumByKind = (tenders: readonly Tender[]): Tender[] =>
  sumByKindAndId(tenders.map(({ kind, amount }) => ({ kind, amount })));

/** Joins the two amounts of a code that lowers both goods and delivery. */
export function sumByKindAndId(tenders: readonly Tender[]): Tender[] {
  const tendersByKey = new Map<string, Tender>();
  for (const tender of tenders) {
    const key = `${tender.kind} ${tender.id}`;
    const previous = tendersByKey.get(key);
    tendersByKey.set(
      key,
      previous ? { ...previous, amount: roundAmount(previous.amount + tender.amount) } : tender,
    );
  }
  return [...tendersByKey.values()];
}
