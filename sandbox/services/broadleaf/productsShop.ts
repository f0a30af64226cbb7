import type { CountryCode } from '../../catalogue/concepts';
import { countries } from '../../catalogue/countries';
import type { Language, Product, Sku } from '../../catalogue/types';
import type { PictureAddress } from '../search/hits';

/** The shop, language and shopper that a record is written for. */
export interface Shop {
  country: CountryCode;
  language: Language;
  address: PictureAddress;
  isSecondForm: boolean;
}

/** The sku of a product as a whole: its only article's, else its own number. */
export const ownSku = ({ type, id, colours }: Product): string =>
  type === 'STANDARD' ? (colours[0].skus[0]?.sku ?? id) : id;

export const money = (amount: number, { country }: Shop) => ({
  amount,
  currency: countries[country].currency,
});

export const priceOf = (product: Product, { country }: Shop, sku?: Sku) =>
  (sku?.prices ?? product.prices)[country];

/** Prices of a product as a whole, now and before reductions. */
export function priceInfoOf(product: Product, shop: Shop) {
  const { now, was } = priceOf(product, shop);
  return {
    price: money(now, shop),
    priceTypeDetails: { basePrice: { bestPrice: money(was, shop) } },
  };
}
