import { beforeEach, expect, test } from 'vitest';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { restoreItems } from './restoreItems.broadleaf';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;
const { id: productId, colours } = special.standard;
const item = { productId, sku: colours[0].skus[0].sku, quantity: 2 };

beforeEach(phone.begin);

test('what had to leave an ordered cart comes into the next one, or waits', async () => {
  await LocalStorage.set(KEY, [item]);
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await restoreItems('ordered');
  expect(await LocalStorage.get(KEY)).toEqual([item]);

  sandbox.shared.settingsOf('broadleaf').failure = 'none' as never;
  await restoreItems('ordered');
  expect(await LocalStorage.get(KEY)).toBeNull();
  await phone.read();
  expect(phone.basket().entries.map(({ sku, quantity }) => [sku, quantity])).toEqual([[item.sku, 2]]);
});
