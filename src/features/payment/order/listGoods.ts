import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';

/** An article with its quantity, as it can be put into a basket. */
export interface Goods {
  code: string;
  quantity: number;
}

/** What the shopper has chosen for a cart. Free gifts come by themselves. */
export const listGoods = (entries?: readonly CartLine[]): Goods[] =>
  flattenEntries(entries)
    .filter(({ totalPrice }) => totalPrice?.value)
    .map(({ productCode: code, quantity }) => ({ code, quantity }));
