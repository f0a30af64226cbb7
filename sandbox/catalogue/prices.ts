/** Shop prices: one price in dirhams becomes the price that a shop in each country would write on the label. */
import { type CountryCode, countryCodes } from './concepts';
import { countries } from './countries';
import type { Price, Prices, Product } from './types';

const nearest = (value: number, step: number, less = 0) =>
  Math.max(step, Math.round((value + less) / step) * step) - less;

/** Value of a dirham in other currencies. */
export const exchangeRates: Record<CountryCode, number> = {
  ae: 1,
  sa: 1,
  qa: 1,
  kw: 0.083,
  bh: 0.1,
  om: 0.104,
  eg: 13.5,
  in: 23,
};

const DIRHAMS_FOR_A_DOLLAR = 3.6725;

/** The amount in US dollars, which some providers charge. */
export const inDollars = (amount: number, country: CountryCode): number =>
  Math.round((amount / exchangeRates[country] / DIRHAMS_FOR_A_DOLLAR) * 100) / 100;

/** Tells whether the shop sells memberships. Its members pay the employees' prices. */
export const hasMembers = ({ concept }: Pick<Product, 'concept'>): boolean => concept === 'voltari';

/** Rounding of prices by country: 4.900 dinars, 649 pounds, 1,299 rupees. */
const labels: Record<CountryCode, (value: number) => number> = {
  ae: (x) => x,
  sa: (x) => x,
  qa: (x) => x,
  kw: dinars,
  bh: dinars,
  om: dinars,
  eg: (x) => (x < 1500 ? nearest(x, 50, 1) : nearest(x, 100, 1)),
  in: (x) => (x < 1000 ? nearest(x, 50, 1) : nearest(x, 100, 1)),
};

function dinars(value: number): number {
  if (value >= 100) return nearest(value, 1);
  return value < 10 ? nearest(value, 0.5, 0.1) : nearest(value, 1, 0.1);
}

const clean = (value: number) => Math.round(value * 1000) / 1000;

/** The roundest reduced price that still reads as exactly this percentage. */
function reducePrice(was: number, percent: number, decimals: number): number {
  const target = was * (1 - percent / 100);
  const steps = decimals === 3 ? [0.5, 0.25, 0.1, 0.05, 0.01] : [5, 1, 0.5, 0.25, 0.05, 0.01];
  const fits = steps
    .map((step) => clean(Math.floor(clean(target / step)) * step))
    .find((now) => (1 - now / was) * 100 < percent + 0.5);
  return fits ?? clean(target);
}

function priceIn(country: CountryCode, dirhams: number, percent = 0, forEmployees = false): Price {
  const was = clean(labels[country](dirhams * exchangeRates[country]));
  const now = percent ? reducePrice(was, percent, countries[country].decimals) : was;
  return { now, was, employee: forEmployees ? reducePrice(now, 20, countries[country].decimals) : 0 };
}

export const pricesFor = (dirhams: number, percent = 0, forEmployees = false): Prices =>
  Object.fromEntries(
    countryCodes.map((country) => [
      country,
      dirhams ? priceIn(country, dirhams, percent, forEmployees) : { now: 0, was: 0, employee: 0 },
    ]),
  ) as Prices;

/** The next of 1, 2.5, 5, 10, 25 … */
function round(value: number): number {
  const unit = 10 ** Math.floor(Math.log10(value));
  return unit * ([1, 2.5, 5, 10].find((step) => step * unit >= clean(value)) ?? 10);
}

/** A gift card is worth a round sum in every currency. */
export const giftCardPrices = (dirhams: number): Prices =>
  Object.fromEntries(
    countryCodes.map((country) => {
      const worth = exchangeRates[country] === 1 ? dirhams : round(dirhams * exchangeRates[country]);
      return [country, { now: worth, was: worth, employee: 0 }];
    }),
  ) as Prices;

export const sumOfPrices = (parts: readonly { prices: Prices; quantity: number }[]): Prices =>
  Object.fromEntries(
    countryCodes.map((country) => {
      const sum = (kind: 'now' | 'was') =>
        clean(parts.reduce((total, { prices, quantity }) => total + quantity * prices[country][kind], 0));
      return [country, { now: sum('now'), was: sum('was'), employee: 0 }];
    }),
  ) as Prices;
