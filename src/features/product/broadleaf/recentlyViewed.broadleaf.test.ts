import { beforeEach, expect, test } from 'vitest';
import { StorageService } from '@/storage/StorageService';
import { getRecentlyViewedProducts, storeRecentlyViewedProducts } from './recentlyViewed';

beforeEach(() => StorageService.saveRecentlyViewedProducts([]));

test('keeps the last ten of all shoppers, also when they are opened at once', async () => {
  await Promise.all([
    storeRecentlyViewedProducts('1', 'maha'),
    ...['1', '2', '3', '4', '5', '6', '2'].map((code) => storeRecentlyViewedProducts(code)),
    ...['7', '8', '9', '10'].map((code) => storeRecentlyViewedProducts(code, 'maha')),
  ]);
  expect(await getRecentlyViewedProducts()).toEqual(
    ['1', '2', '3', '4', '5', '6'].map((code) => `objectID:${code}`),
  );
  expect(await getRecentlyViewedProducts('maha')).toEqual(
    ['7', '8', '9', '10'].map((code) => `objectID:${code}`),
  );
  expect(await getRecentlyViewedProducts('nobody')).toBeUndefined();
});
