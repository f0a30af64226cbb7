import { expect, it, vi } from 'vitest';
import { LocalStorage } from '@/storage/LocalStorage';
import { storeLastProduct } from './storeLastProduct';

it.each([
  [
    ['a', 'b', 'c', 'd'],
    [{}, {}],
    ['a', 'new'],
  ],
  [['a'], [{}, {}, {}], ['a', null, 'new']],
  [['a', 'b'], [], ['new', 'b']],
  [null, [{}], ['new']],
])('keeps %j in step with the product stacks', async (stored, stacks, expected) => {
  if (stored) await LocalStorage.set('lastProductStack', stored);
  await storeLastProduct(stacks, 'new');
  await vi.waitFor(async () => expect(await LocalStorage.get('lastProductStack')).toEqual(expected));
});
