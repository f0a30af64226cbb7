/** Products chosen the same way everywhere, so that all services show the same favourites. */
import { catalogue } from './catalogue';
import type { ConceptCode } from './concepts';
import { hash } from './random';
import type { Product } from './types';

const isGoods = ({ item, discontinued, prices }: Product) =>
  item === 'product' && !discontinued && prices.ae.now > 0;

const shuffle = (seed: string, products: Product[]) =>
  products
    .map((product) => ({ product, order: hash(seed + product.id) }))
    .sort((a, b) => a.order - b.order)
    .map(({ product }) => product);

/** Picks goods of a store brand for favourites, lists and past orders. */
export const someProducts = (seed: string, count: number, concept: ConceptCode = 'zento'): Product[] =>
  shuffle(
    seed,
    catalogue().products.filter((product) => product.concept === concept && isGoods(product)),
  ).slice(0, count);
