import type { CountryCode } from '../catalogue/concepts';
import type { Product, Sku } from '../catalogue/types';
import { pointsFor, tierBonus, withBonus } from './points';

const TIERS = ['CLASSIC', 'SILVER', 'GOLD', 'PLATINUM'] as const;

/** Points for a product in each tier. */
export function productEarnings({ prices }: Product, sku: Sku, country: CountryCode) {
  const base = pointsFor((sku.prices ?? prices)[country].now, country);
  return TIERS.map((tier) => {
    const points = withBonus(base, tierBonus[tier]);
    return { tier, base, bonus: points - base, points, percent: tierBonus[tier] };
  });
}
