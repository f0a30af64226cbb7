import { beforeEach, expect, test } from 'vitest';
import { find, special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { ProductDetailService } from './ProductDetailService';

const [{ id: code }] = special.coloursAndSizes.colours;

beforeEach(() => {
  startStore();
});

test('products that a guest has viewed are listed as recently viewed', async () => {
  need('recommendations');
  await ProductDetailService.getProduct(code);
  const { products } = await ProductDetailService.getRecentlyViewedProducts();
  expect(products.map((product) => find(product.code)?.colour.id)).toEqual([code]);
});

test('the stores that have a product are listed page by page, the nearest first', async () => {
  const ask = (indexToken = '') =>
    ProductDetailService.getStoreStockForProduct(code, { latitude: 25.2, longitude: 55.27, indexToken });
  const first = await ask();
  const second = await ask(first.indexToken);
  const distances = [...first.stores, ...second.stores].map(({ distance }) => Number.parseFloat(distance));
  expect(distances.length).toBeGreaterThan(first.stores.length);
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
});
