import type { CountryCode } from '../catalogue/concepts';
import { exchangeRates } from '../catalogue/prices';

const EARNED_FOR_A_DIRHAM = 0.25;
const DIRHAMS_FOR_A_POINT = 0.1;

/** What a shopper earns for an amount, in whatever money. */
export const pointsFor = (amount: number, country: CountryCode): number =>
  Math.floor((amount / exchangeRates[country]) * EARNED_FOR_A_DIRHAM);

/** What a point pays. */
export const pointWorth = (country: CountryCode): number => DIRHAMS_FOR_A_POINT * exchangeRates[country];
