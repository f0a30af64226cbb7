/*
 * Turns the wallet figures of a catalogue shopper into dated entries that add up to those figures
 * again. The ledger takes them as the start of an owner's book and appends later postings, which
 * is why they are sorted by time. An unknown address gets an empty list.
 */
import type { ConceptCode } from '../catalogue/concepts';
import { findShopper, nameOf, type ShopperName } from '../catalogue/shoppers';
import type { Entry } from './ledger';

const DAY = 24 * 60 * 60 * 1000;

/** Number of movements, for shoppers with many. */
const counts: Partial<Record<ShopperName, number>> = { fullWallet: 25 };

const countOf = (email: string): number => {
  const name = nameOf(email);
  return (name && counts[name]) ?? 0;
};

/** Amounts that add up to 0, the newest first. */
function offsettingAmounts(count: number): number[] {
  // Each spending comes before the earning that covers it, as the newest is first: 4 gives -20,
  // 20, -25, 25.
  const amounts = Array.from({ length: Math.floor(count / 2) }, (_, at) => [
    -(20 + at * 5),
    20 + at * 5,
  ]).flat();
  // For an odd count the first spending is split in two: 5 gives -15, -5, 20, -25, 25. The count
  // must be at least 2 for a sum of 0.
  return count % 2 === 1 ? [-15, -5, ...amounts.slice(1)] : amounts;
}

/** Movements before today, the oldest first. They add up to the present balance. */
export function pastMovements(owner: string): Entry[] {
  const shopper = findShopper(owner);
  if (!shopper) return [];
  const { refunds, promotional, expiring, pendingCashback, credit, brandCredits } = shopper.wallet;
  const entry = (purse: Entry['purse'], amount: number, days: number, more: Partial<Entry> = {}): Entry => ({
    owner,
    purse,
    kind: amount < 0 ? 'spent' : purse === 'refunds' ? 'refunded' : 'given',
    amount,
    state: 'settled',
    at: Date.now() - days * DAY,
    ...more,
  });
  const credits = Object.entries(brandCredits) as [ConceptCode, number][];
  // Credit bound to a brand is part of the promotional total. Of 100 with 20 expiring and 30
  // bound, 50 remain as a plain gift.
  const bound = credits.reduce((sum, [, amount]) => sum + amount, 0);
  const hasWallet = refunds + promotional > 0;
  const latest = [
    entry('refunds', refunds, 6),
    entry('promotional', expiring, 9, { expiresAt: Date.now() + 20 * DAY }),
    entry('promotional', promotional - expiring - bound, 40),
    ...credits.map(([concept, amount], at) =>
      entry('promotional', amount, 45 + at * 6, { concept, expiresAt: Date.now() + (200 + at * 30) * DAY }),
    ),
  ].filter(({ amount }) => amount > 0);
  // Fills up to the wanted number: 25 movements with 4 latest ones need 21 more. Other wallets
  // with money get two.
  const earlier = hasWallet ? offsettingAmounts(Math.max(2, countOf(owner) - latest.length)) : [];
  return [
    entry('points', shopper.loyalty.points, 500),
    entry('promotional', pendingCashback, 3, { state: 'pending' }),
    // Credit of which a part has been spent.
    ...(credit > 0 ? [entry('credit', credit + 15, 100), entry('credit', -15, 20)] : []),
    ...latest,
    ...earlier.map((amount, at) => entry('refunds', amount, 75 + at * 12)),
  ]
    .filter(({ amount }) => amount !== 0)
    .sort((one, other) => one.at - other.at);
}
