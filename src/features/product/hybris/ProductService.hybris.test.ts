/*
 * Asks the product services for two lists and compares them with the test catalogue: what a guest
 * has recently viewed, and which stores have a product. Each test starts with a new store, and
 * both ask about the first colour of the same product.
 */
import { beforeEach, expect, test } from 'vitest';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { find, special } from '@/testing/catalogue';
import { startStore } from '@/testing/render';
import { ProductDetailService } from '../services/ProductDetailService';
import { productRequest } from '../services/productRequests';
import { ProductService } from './ProductService';
import { shopperIdParams } from './shopperIdParams';

const [{ id: code }] = special.coloursAndSizes.colours;

beforeEach(() => {
  startStore();
});

test('products that a guest has viewed are listed as recently viewed', async () => {
  // Loading the product with the shopper's ids is what counts as viewing it. The list is asked for
  // with ids from the same function, so it finds this one colour.
  await ProductDetailService.getProduct(productRequest(code, await shopperIdParams()));
  const { products } = await ProductService.getRecentlyViewedProducts();
  expect(products.map((product) => find(product.code)?.colour.id)).toEqual([code]);
});

test('the stores that have a product are listed page by page, the nearest first', async () => {
  const pathParams = await CommonService.getUserBasePathParams();
  // Without a token this asks for the first page. Each answer's token leads to the page after it.
  const ask = (indexToken = '') =>
    ProductDetailService.getStoreStockForProduct({
      pathParams,
      params: {
        productCode: code,
        latitude: 25.2,
        longitude: 55.27,
        indexToken,
        appId: ConfigHelper.getAppId(),
      },
    });
  const first = await ask();
  const second = await ask(first.indexToken);
  // The distance is text, and `parseFloat` reads the number at its start.
  const distances = [...first.stockData, ...second.stockData].map(({ storeDistance }) =>
    Number.parseFloat(storeDistance),
  );
  // Without this check, an empty second page would pass unnoticed.
  expect(distances.length).toBeGreaterThan(first.stockData.length);
  // `sort` changes its array in place, so a copy is sorted. Otherwise the list would be compared
  // with itself.
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
});
