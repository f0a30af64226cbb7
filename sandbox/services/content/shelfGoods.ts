/** Chooses and orders the goods for a window. */
import { special } from '../../catalogue/catalogue';
import type { Product } from '../../catalogue/types';
import type { Edition } from './Edition';

/** Only goods in stock, without those that exist for tests. */
export function sold(products: Product[], { country }: Edition): Product[] {
  const trials = new Set(Object.values(special));
  return products.filter(
    (product) =>
      !trials.has(product) &&
      product.item === 'product' &&
      product.countries.includes(country) &&
      product.prices[country].now > 0 &&
      product.colours[0].skus.some(({ stock }) => stock > 0),
  );
}

export const by = (rank: (product: Product) => number, products: Product[]): Product[] =>
  [...products].sort((a, b) => rank(a) - rank(b) || a.id.localeCompare(b.id));
