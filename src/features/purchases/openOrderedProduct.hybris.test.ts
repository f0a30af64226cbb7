import { beforeEach, expect, test, vi } from 'vitest';
import { CartLine } from '@/features/cart/models/CartLine';
import { readModel } from '@/models/model';
import { phone } from '@/testing/phone';
import { openOrderedProduct } from './openOrderedProduct';

const opened = vi.hoisted(() => vi.fn());
vi.mock('@/navigation/openProduct', async (original) => ({
  ...(await original<object>()),
  openProduct: () => opened('here'),
}));
vi.mock('@/navigation/otherApps', async (original) => ({
  ...(await original<object>()),
  navigateToBrand: (...to: string[]) => opened(...to),
}));

beforeEach(async () => {
  await phone.begin();
  opened.mockReset();
});

test.each([
  ['a brand with an app of its own', 'dovrin', 'dovrinae', ['/p/A1', 'dovrin']],
  ['the same, bought in this shop', 'dovrin', 'zentoae', ['here']],
  ['the own brand', 'ZENTO', 'dovrinae', ['here']],
  ['a brand without an app', 'fennick', 'dovrinae', ['here']],
])('an ordered product of %s opens there', async (_, code, site, expected) => {
  openOrderedProduct(readModel(CartLine, { product: { code: 'A1', concept: { code } } }), site);
  expect(opened).toHaveBeenCalledExactlyOnceWith(...expected);
});
