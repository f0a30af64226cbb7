import { expect, test } from 'vitest';
import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { startStore } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { findShortItem } from './findShortItem';

const item = (sku: string, quantity: number, more: Partial<CartItem> = {}): CartItem => ({
  id: sku,
  sku,
  productId: sku,
  name: sku,
  quantity,
  ...more,
});
const bundle = item('set', 2, {
  internalAttributes: { productType: 'BUNDLE' },
  dependentCartItems: [
    item('cup', 4),
    item('pot', 2),
    item('recipes', 2, { internalAttributes: { inventoryCheckStrategy: 'NEVER' } }),
  ],
});

test.each<[stocks: Record<string, number>, shortItem?: string]>([
  [{ lamp: 1, cup: 4, pot: 2, recipes: 0, set: 0 }],
  [{ lamp: 1, cup: 20, pot: 1, set: 9 }, 'set'],
  [{ lamp: 0, cup: 20, pot: 20 }, 'lamp'],
  [{ cup: 20 }],
])(
  'a bundle is short of its scarcest part, not of a digital one, and nothing is short whose stock isn’t told: %o',
  async (stocks, shortItem) => {
    const store = startStore();
    const cart = { id: '1', version: 1, cartItems: [item('lamp', 1), bundle] };
    store.dispatch(CartActions.saveCart(cart));
    const records = Object.entries(stocks).map(([skuCode, stock]) => ({ skuRef: { skuCode }, stock }));
    answerWith('/inventory/stock', records);
    expect((await findShortItem())?.sku).toBe(shortItem);
  },
);
