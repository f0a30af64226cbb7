import type { CountryCode } from '../catalogue/concepts';
import { exchangeRates } from '../catalogue/prices';
import type { Order } from '../orders/Order';
import { keptWorth } from '../orders/worth';
import type { Account } from '../people/accounts';
import { isMember } from './memberships';
import { tierBonus } from './points';

const COUNTS_FROM = 200;
/** Percentage of the minimum from which the basket mentions the missing rest. */
export const NEARLY_QUALIFYING = 75;

/** Lowest worth of goods with which an order counts for the tier. */
export const qualifyingFrom = (country: CountryCode): number =>
  Math.round(COUNTS_FROM * exchangeRates[country]);

/** Per cent that the shopper's tier adds to every purchase. */
export const bonusOf = (account?: Account): number =>
  account && isMember(account) && account.loyalty.tierBenefits ? tierBonus[account.loyalty.tier] : 0;

/** An order counts once, when enough of it has arrived. */
export function countForTier({ loyalty }: Account, order: Order, settledBefore: number): void {
  if (settledBefore > 0 || keptWorth(order) < qualifyingFrom(order.country)) return;
  loyalty.purchasesMade += 1;
  loyalty.purchasesLeft = Math.max(0, loyalty.purchasesLeft - 1);
}
