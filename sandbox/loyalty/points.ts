import type { CountryCode } from '../catalogue/concepts';
import { exchangeRates } from '../catalogue/prices';
import type { Loyalty } from '../catalogue/shoppers';

const EARNED_FOR_A_DIRHAM = 0.25;
const DIRHAMS_FOR_A_POINT = 0.1;

/** Additional points of each tier, in per cent. */
export const tierBonus: Record<Loyalty['tier'], number> = {
  MEMBER: 0,
  CLASSIC: 0,
  SILVER: 10,
  GOLD: 20,
  PLATINUM: 30,
};

/** Points for an amount in any currency. */
export const pointsFor = (amount: number, country: CountryCode): number =>
  Math.floor((amount / exchangeRates[country]) * EARNED_FOR_A_DIRHAM);

export const withBonus = (points: number, percent = 0): number =>
  points + Math.floor((points * percent) / 100);

/** Value of a point. */
export const pointWorth = (country: CountryCode): number => DIRHAMS_FOR_A_POINT * exchangeRates[country];
