import type { Cart } from '../cart/Cart';
import type { PricedCart } from '../cart/priceCart';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { collectionPoints } from '../catalogue/places';
import { exchangeRates } from '../catalogue/prices';
import type { Means } from './payments';

/** Source of the money, by the name of the way. */
const WAYS = {
  card: 'card',
  debitCard: 'card',
  /** Month by month, at the card's bank. */
  emi: 'card',
  applePay: 'applePay',
  knet: 'bank',
  naps: 'bank',
  benefit: 'bank',
  omannet: 'bank',
  sadad: 'bank',
  netBanking: 'bank',
  paypal: 'paypal',
  tabby: 'tabby',
  tabbyInstalments: 'tabby',
  tamara: 'tamara',
  cash: 'cash',
} as const satisfies Record<string, Means>;

export type WayName = keyof typeof WAYS;

export const meansOf = (way: WayName) => WAYS[way];

const BY_COUNTRY: Record<CountryCode, WayName[]> = {
  ae: ['card', 'applePay', 'tabby', 'tabbyInstalments', 'tamara', 'paypal', 'cash'],
  sa: ['card', 'applePay', 'tabbyInstalments', 'tamara', 'paypal', 'sadad', 'cash'],
  kw: ['card', 'knet', 'applePay', 'tabbyInstalments', 'cash'],
  bh: ['card', 'benefit', 'applePay', 'paypal', 'cash'],
  qa: ['card', 'naps', 'applePay', 'cash'],
  om: ['card', 'omannet', 'applePay', 'cash'],
  eg: ['card', 'cash'],
  in: ['card', 'debitCard', 'emi', 'netBanking', 'paypal', 'cash'],
};

/** A country's first way to pay by these means; none for the shopper's money here. */
export const wayBy = (means: Means, country: CountryCode): WayName | undefined =>
  BY_COUNTRY[country].find((way) => WAYS[way] === means);

/** Lowest and highest amount for a way to pay, in dirhams: the value of the order for cash, the rest to pay for all others. */
const LIMITS: Partial<Record<WayName, [from: number, upTo: number]>> = {
  cash: [0, 2500],
  emi: [100, 0],
  tabby: [10, 3000],
  tabbyInstalments: [50, 5000],
  tamara: [100, 7500],
};

/** Number of payments into which providers split a price. */
export const INSTALMENTS = 4;

export interface OfferedWay {
  name: WayName;
  isOpen: boolean;
  from: number;
  upTo: number;
}

/** Number of lines that can't be paid at the door. */
export const barredLines = ({ lines }: PricedCart): number =>
  lines.filter(
    ({ article: { product } }) =>
      !product.delivery.cashOnDelivery ||
      product.delivery.virtual ||
      product.delivery.vendor?.type === 'DROPSHIP',
  ).length;

/** Tells whether goods or destination exclude cash. */
export function isBarredFromCash({ mode, delivery, country }: Cart, priced: PricedCart): boolean {
  if (mode === 'store') return true;
  const point = delivery && 'point' in delivery ? delivery.point : undefined;
  const station = collectionPoints.find((one) => one.country === country && one.id === point);
  if (station && !station.cashOnDelivery) return true;
  return barredLines(priced) > 0;
}

const limitsOf = (name: WayName, country: CountryCode): [from: number, upTo: number] => {
  const [from, upTo] = LIMITS[name] ?? [0, 0];
  const here = (limit: number) => rounder(country)(limit * exchangeRates[country]);
  return [here(from), here(upTo)];
};

/** Lowest amount that a card's bank splits into monthly payments. */
export const monthlyFrom = (country: CountryCode): number => limitsOf('emi', country)[0];

const isWithin = (worth: number, [from, upTo]: [number, number]): boolean =>
  worth >= from && (upTo === 0 || worth <= upTo);

/** Tells whether a provider would split this price in this country. */
export const splitsPrice = (name: WayName, price: number, country: CountryCode): boolean =>
  BY_COUNTRY[country].includes(name) && isWithin(price, limitsOf(name, country));

/** Ways to pay for a cart, also those that can't be used for it, with their limits. */
export function waysFor(cart: Cart, { priced, left }: { priced: PricedCart; left: number }): OfferedWay[] {
  const orderValue = priced.total - priced.cashFee;
  return BY_COUNTRY[cart.country].map((name) => {
    const limits = limitsOf(name, cart.country);
    const worth = name === 'cash' ? orderValue : Math.min(left, orderValue);
    const isBarred = name === 'cash' && isBarredFromCash(cart, priced);
    return { name, from: limits[0], upTo: limits[1], isOpen: !isBarred && isWithin(worth, limits) };
  });
}
