import { expect, test } from 'vitest';
import { readSearchProduct, readSuggestedProduct } from './hitReader';

const sizes = (...prices: number[]) =>
  prices.map((price) => ({ sku_price: price + 50, sku_sale_price: price }));

test.each([
  ['sizes of several prices', sizes(329, 249, 399), [249, 399]],
  ['sizes of one price', sizes(249, 249), [260, 0]],
  ['a size without a price', [...sizes(249), {}], [260, 0]],
  ['no sizes', undefined, [260, 0]],
])('the price range of a product with %s', (_, variants, expected) => {
  const { price, highestPrice } = readSearchProduct({ objectID: '1', price: 260, variants }, 'AED');
  expect([price, highestPrice]).toEqual(expected);
});

test('a product without a gallery shows its main picture everywhere', () => {
  const hit = { objectID: '1', primaryAssetContentUrl: 'https://pictures.example/vase.jpg' };
  const pictures = [readSearchProduct(hit, 'AED'), readSuggestedProduct(hit, '')];
  for (const product of pictures) expect(JSON.stringify(product)).toContain('vase.jpg');
});
