/*
 * Checks that the stored list is cut or lengthened to the number of stacks.
 */
import { expect, it, vi } from 'vitest';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { storeLastProduct } from './storeLastProduct';

const last = isHybris ? 'new' : { skuId: 'new' };

// In the second row, lengthening one entry to three leaves a gap that reads back as null.
it.each([
  [
    ['a', 'b', 'c', 'd'],
    [{}, {}],
    ['a', last],
  ],
  [['a'], [{}, {}, {}], ['a', null, last]],
  [['a', 'b'], [], [last, 'b']],
  [null, [{}], [last]],
])('keeps %j in step with the product stacks', async (stored, stacks, expected) => {
  if (stored) await LocalStorage.set('lastProductStack', stored);
  await storeLastProduct(stacks, 'new');
  // The write isn't awaited by storeLastProduct, hence the polling.
  await vi.waitFor(async () => expect(await LocalStorage.get('lastProductStack')).toEqual(expected));
});
