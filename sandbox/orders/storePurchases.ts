import { catalogue } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { type Store, storesOf } from '../catalogue/places';
import { exchangeRates } from '../catalogue/prices';
import { Dice } from '../catalogue/random';
import type { Product } from '../catalogue/types';
import type { Account } from '../people/accounts';

/** A purchase in a store. */
export interface Purchase {
  number: string;
  boughtAt: Date;
  store: Store;
  isReturn: boolean;
  lines: { product: Product; quantity: number; price: number }[];
  tax: number;
  total: number;
  hasFooter: boolean;
}

const COUNT = 23;
const DAY = 24 * 60 * 60 * 1000;
const TAX = 0.05;
/** The tax that a price includes. */
export const taxIn = (price: number, country: CountryCode): number =>
  rounder(country)((price * TAX) / (1 + TAX));

/** Peculiarities of some receipts, counted from the newest. */
const isReturn = (at: number) => at % 5 === 1;
const isTaxFree = (at: number) => at === 2;
const isDear = (at: number) => at === 3;
const isEmpty = (at: number) => at === 4;
const hasFooter = (at: number) => at !== 5;

function purchaseOf({ id, country }: Account, at: number): Purchase {
  const dice = new Dice(`purchase${id}${at}`);
  const store = dice.pick(storesOf(country));
  const conceptProducts = catalogue().products.filter(({ concept }) => concept === store.concept);
  const lines = Array.from({ length: isEmpty(at) ? 0 : dice.whole(1, 3) }, () => {
    const product = dice.pick(conceptProducts);
    return { product, quantity: dice.whole(1, 2), price: product.prices[country].now };
  });
  // Enough for a tax of more than a thousand dirhams.
  if (isDear(at)) lines[0].quantity = Math.ceil((22_000 * exchangeRates[country]) / lines[0].price);
  const today = Math.floor(Date.now() / DAY);
  const total = lines.reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  return {
    number: `${id}${String(COUNT - at).padStart(4, '0')}`,
    // The time on the receipt, which never changes.
    boughtAt: new Date((today - at * 9 - 1) * DAY + dice.whole(7 * 60, 17 * 60) * 60_000),
    store,
    isReturn: isReturn(at),
    lines,
    tax: isTaxFree(at) ? 0 : taxIn(total, country),
    total,
    hasFooter: hasFooter(at),
  };
}

/** The loyalty card identifies the buyer, so there are no purchases without it or before it. The newest first. */
export const purchasesOf = (account: Account): Purchase[] =>
  account.loyalty.state === 'LINKED'
    ? Array.from({ length: COUNT }, (_, at) => purchaseOf(account, at)).filter(
        ({ boughtAt }) => boughtAt.getTime() >= (account.signedUpAt ?? 0),
      )
    : [];
