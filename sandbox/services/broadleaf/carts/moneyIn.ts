import type { CountryCode } from '../../../catalogue/concepts';
import { countries } from '../../../catalogue/countries';

/** Amounts as these services write them. */
export const moneyIn = (country: CountryCode) => (amount: number) => ({
  amount,
  currency: countries[country].currency,
});
