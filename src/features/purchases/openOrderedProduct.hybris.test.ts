import { beforeEach, expect, test, vi } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { phone } from '@/testing/phone';
import { openOrderedProduct } from './openOrderedProduct';

const open = vi.hoisted(() => vi.fn());
vi.mock('@/navigation/openProduct', async (original) => ({
  ...(await original<object>()),
  openProduct: () => open('here'),
}));
vi.mock('@/navigation/otherApps', async (original) => ({
  ...(await original<object>()),
  navigateToBrand: (...to: string[]) => open(...to),
}));

beforeEach(async () => {
  await phone.begin();
  open.mockReset();
});

test.each([
  ['another brand with its own app opens in that app', 'dovrin', 'dovrinae', ['/p/A1', 'dovrin']],
  ['another brand bought in this shop opens here', 'dovrin', 'zentoae', ['here']],
  ['this app’s brand opens here', 'ZENTO', 'dovrinae', ['here']],
  ['a brand without an app opens here', 'fennick', 'dovrinae', ['here']],
])('an ordered product of %s', async (_, code, site, expected) => {
  openOrderedProduct(readModel(CartLine, { product: { code: 'A1', concept: { code } } }), site);
  expect(open).toHaveBeenCalledExactlyOnceWith(...expected);
});
