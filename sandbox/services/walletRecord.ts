import { countries } from '../catalogue/countries';
import { balanceOf, type Entry, entriesOf, giftsLeft } from '../loyalty/ledger';
import type { Account } from '../people/accounts';
import type { World } from '../world';

const MONTH = 30 * 24 * 60 * 60 * 1000;
const PAGE = 20;
/** Days before the end from which money counts as expiring soon. */
export const SOON = 30;

export const priceIn = ({ country }: Pick<Account, 'country'>) => {
  const { currency, decimals } = countries[country];
  return (value: number) => ({
    currencyIso: currency,
    formattedValue: `${currency} ${value.toFixed(decimals)}`,
    value,
  });
};

const day = (at: number): string => new Date(at).toISOString();

const moneyOf = (world: World, { email }: Account): Entry[] =>
  entriesOf(world, email).filter(({ purse }) => purse === 'refunds' || purse === 'promotional');

/** Credit that expires within these days, the next first. */
function expiringIn(days: number, world: World, { email }: Account): Entry[] {
  const until = Date.now() + days * (MONTH / 30);
  return giftsLeft(world, email).filter(({ expiresAt = Infinity }) => expiresAt <= until);
}

/** Credit that will expire, by month. */
function expiryMonths(entries: Entry[]) {
  const months = new Map<string, Entry[]>();
  for (const entry of entries) {
    const month = day(entry.expiresAt!).slice(0, 7);
    months.set(month, [...(months.get(month) ?? []), entry]);
  }
  return [...months.values()].map((expiring) => ({
    references: expiring.map(({ amount, expiresAt, concept }) => ({
      amount,
      expirationDate: day(expiresAt!),
      cashback: true,
      sites: concept ? [{ conceptCode: concept }] : [],
    })),
  }));
}

/** Credit that only one of the brands accepts. */
function ownCredit(world: World, account: Account) {
  const brandEntries = giftsLeft(world, account.email).filter(({ concept }) => concept);
  return [...new Set(brandEntries.map(({ concept }) => concept!))].map((concept) => {
    const entries = brandEntries.filter((entry) => entry.concept === concept);
    return { concept, entries, total: entries.reduce((sum, { amount }) => sum + amount, 0) };
  });
}

/** Credits by brand, as the Broadleaf services write them. */
export const brandCredits = (world: World, account: Account) => ({
  brandCreditsDetails: ownCredit(world, account).map(({ concept, entries, total }) => ({
    conceptName: concept.toUpperCase(),
    totalAmount: total,
    // Only their number counts.
    references: entries.map(({ at }) => `${account.id}${at}`),
  })),
});

/** Credits by brand, as the Hybris back end writes them. */
export const brandCashback = (world: World, account: Account) => ({
  cashback: ownCredit(world, account).map(({ concept, entries, total }) => {
    const sites = [{ conceptCode: concept }];
    return {
      cashbackBalance: total,
      sites,
      cashbackReferences: entries.map(({ amount, expiresAt }) => ({
        amount,
        expirationDate: expiresAt ? day(expiresAt) : '',
        cashback: true,
        sites,
      })),
    };
  }),
});

export function walletRecord(world: World, account: Account, days = SOON) {
  const price = priceIn(account);
  const refunds = balanceOf(world, account.email, 'refunds');
  const promotional = balanceOf(world, account.email, 'promotional');
  return {
    isOvantiPay: account.wallet.state === 'none' ? undefined : account.wallet.state === 'active',
    totalCredit: price(refunds + promotional),
    refundCredit: price(refunds),
    totalExpiryAmount: price(expiringIn(SOON, world, account).reduce((sum, { amount }) => sum + amount, 0)),
    walletExpiryDetails: expiryMonths(expiringIn(days, world, account)),
  };
}

/** Newest first, a page at a time, under the month in which they happened. */
export function walletMovements(world: World, account: Account, lastMonths = 12, page = 0) {
  const since = Date.now() - lastMonths * MONTH;
  const movements = moneyOf(world, account)
    .filter(({ state }) => state === 'settled')
    .map(({ amount, at, order }, place) => ({
      type: amount < 0 ? 'DEBIT' : 'CREDIT',
      amount: priceIn(account)(Math.abs(amount)),
      requestId: order ?? `${account.id}${place + 1}`,
      transactionDate: day(at),
    }))
    .reverse()
    .filter(({ transactionDate }) => Date.parse(transactionDate) >= since)
    .slice(page * PAGE, (page + 1) * PAGE);
  const months = new Set(movements.map(({ transactionDate }) => transactionDate.slice(0, 7)));
  return {
    walletTransactions: [...months].map((month) => ({
      walletTransactions: movements.filter(({ transactionDate }) => transactionDate.startsWith(month)),
    })),
  };
}

const UNTIL_CREDITED = 14 * (MONTH / 30);

/** Earned cashback, which is paid once the goods can't be returned any more. */
export function pendingCashback(world: World, account: Account) {
  const pending = moneyOf(world, account).filter(({ state }) => state === 'pending');
  return {
    totalPendingCashback: pending.reduce((sum, { amount }) => sum + amount, 0),
    ovantiPayPendingWalletCashback: pending
      .filter(({ amount }) => amount > 0)
      .map(({ amount, at, concept = 'zento', order }) => ({
        amount: priceIn(account)(amount),
        concept: { code: concept },
        expectedCreditDate: day(at + UNTIL_CREDITED),
        orderNumber: order ?? `${account.id}01`,
      })),
  };
}
