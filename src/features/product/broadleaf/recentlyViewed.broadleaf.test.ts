/*
 * Checks the stored list of viewed products: its shared limit, its handling of repeats and its
 * separation by shopper.
 */
import { beforeEach, expect, test } from 'vitest';
import { StorageService } from '@/storage/StorageService';
import { getRecentlyViewedCodes, storeRecentlyViewedProducts } from './recentlyViewed';

beforeEach(() => StorageService.saveRecentlyViewedProducts([]));

test('keeps the last ten of all shoppers, also when they are opened at once', async () => {
  // Eleven different entries remain after guest's second "2" is ignored, so the oldest, maha's
  // "1", falls out while guest's "1" stays.
  await Promise.all([
    storeRecentlyViewedProducts('1', 'maha'),
    ...['1', '2', '3', '4', '5', '6', '2'].map((code) => storeRecentlyViewedProducts(code)),
    ...['7', '8', '9', '10'].map((code) => storeRecentlyViewedProducts(code, 'maha')),
  ]);
  expect(await getRecentlyViewedCodes()).toEqual(['6', '5', '4', '3', '2', '1']);
  expect(await getRecentlyViewedCodes('maha')).toEqual(['10', '9', '8', '7']);
  expect(await getRecentlyViewedCodes('nobody')).toEqual([]);
});
