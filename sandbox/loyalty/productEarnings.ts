import { priceOf } from '../cart/priceCart';
import type { Found } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import type { Account } from '../people/accounts';
import { pointsFor, tierBonus, withBonus } from './points';

const TIERS = ['CLASSIC', 'SILVER', 'GOLD', 'PLATINUM'] as const;

/** Points for a product in each tier, at the price that this shopper pays. */
export function productEarnings(article: Found, country: CountryCode, shopper?: Account) {
  const base = pointsFor(priceOf(article, country, shopper?.groups).price, country);
  return TIERS.map((tier) => {
    const points = withBonus(base, tierBonus[tier]);
    return { tier, base, bonus: points - base, points, percent: tierBonus[tier] };
  });
}
