import { expect, test } from 'vitest';
import { loadChoice } from '@/features/product/broadleaf/variants/loadChoice';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith } from '@/testing/sandbox';
import { picturesOf, pricesOf } from './choiceFacts';

const kwd = (amount: number) => ({ amount, currency: 'KWD' });
const earlierPrice = (amount: number) => ({ priceTypeDetails: { basePrice: { bestPrice: kwd(amount) } } });

test.each([
  ['among its prices', { priceInfo: earlierPrice(33), defaultPrice: kwd(30) }, 33],
  ['in a field of its own', { defaultPrice: kwd(30) }, 30],
  ['only in the product', {}, 25],
])('the earlier price of a variant is found %s', (_, fields, wasPrice) => {
  startStore();
  const productVariant = { id: '1', ...fields };
  const choice = {
    productData: { id: '1', priceInfo: earlierPrice(25) },
    productVariant,
    variantsOfFirstOption: [productVariant],
    selectedVariantOptions: [],
  };
  expect(pricesOf(choice)).toMatchObject({ wasPrice });
});

test('a variant without a current price costs its usual price, not that of the product', async () => {
  runAs();
  startStore();
  const variants = [{ id: 'V7', sku: '7', defaultPrice: kwd(30) }];
  answerWith('api/catalog/', { products: [{ id: '1', priceInfo: { price: kwd(20) }, variants }] });
  const choice = await loadChoice('7');
  expect(choice && pricesOf(choice)).toMatchObject({ price: 30, wasPrice: 30 });
});

test.each([
  ['assets', { assets: [{ type: 'IMAGE', url: 'https://images.example/polo?version=12', tags: [] }] }],
  ['primaryAsset alone', { primaryAsset: { contentUrl: 'https://images.example/polo?version=12' } }],
])('a picture is asked for in the size of the page, whatever its address says: %s', (_, pictures) => {
  runAs();
  const choice = {
    productData: { id: '1', ...pictures },
    variantsOfFirstOption: [],
    selectedVariantOptions: [],
  };
  const [{ url }] = picturesOf(choice, false);
  expect(url).toMatch(/^https:\/\/images\.example\/polo\?[^?]*w=800&h=1200$/);
});
