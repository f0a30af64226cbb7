/*
 * Holds the charity's texts and works out the amounts a shopper can donate in each country.
 */
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { exchangeRates } from '../catalogue/prices';
import type { Text } from '../catalogue/types';

/** The charity that gets shoppers' donations. */
export const charity = {
  pk: '8796093055001',
  name: { en: 'Open Books', ar: 'كتب مفتوحة' } satisfies Text,
  headLine: {
    en: 'Books for schools that have none.',
    ar: 'كتب للمدارس التي لا كتب فيها.',
  } satisfies Text,
};

/**
 * Converts 5, 10 and 25 dirhams at the country's rate and rounds last, so the results fit the
 * country's currency.
 */
export const donationsIn = (country: CountryCode): number[] =>
  [5, 10, 25].map((dirhams) => rounder(country)(dirhams * exchangeRates[country]));
