import { expect, test } from 'vitest';
import type { CartItem } from '@/features/cart/broadleaf/BroadleafCart';
import { calculateBundleStock } from './stockOfCart';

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
const records = (stocks: Record<string, number>) =>
  Object.entries(stocks).map(([sku, stock]) => ({ sku, stock }));

test.each<[stocks: Record<string, number>, set: number]>([
  [{ lamp: 5, cup: 7, pot: 9 }, 3],
  [{ cup: 20, pot: 1 }, 1],
  [{ cup: 20 }, 0],
])(
  'a bundle’s stock depends on its scarcest part, not on a digital one or its own stock record: %o',
  (stocks, set) => {
    const stock = calculateBundleStock([item('cup', 1), bundle], records({ ...stocks, set: 9 }));
    expect(stock).toEqual(records({ ...stocks, set }));
  },
);
