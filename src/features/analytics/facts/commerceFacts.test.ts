import { expect, test } from 'vitest';
import { cartFacts, productFacts } from './commerceFacts';

test('a product’s categories are listed from the top one down, from either back end', () => {
  const women = { code: 'w', name: 'Women' };
  const bags = { code: 'w-b', name: 'Bags' };
  const categories = [
    { ...bags, url: '/Women/Bags/c/w-b' },
    { ...women, url: '/Women/c/w' },
    { code: 'office', name: 'Office Hours', url: '/The%20Edit/Office%20Hours/c/office' },
  ];
  const breadcrumbs = [
    { label: 'Women', uri: '/c/w' },
    { label: 'Bags', uri: '/c/w-b' },
  ];
  expect(productFacts({ categories }).categories).toEqual([women, bags]);
  expect(productFacts({ breadcrumbs }).categories).toEqual([
    { ...women, code: 'c/w' },
    { ...bags, code: 'c/w-b' },
  ]);
  const allCategories = ['w', 'w-b', 'office'];
  const url = { en: '/Women/Bags/tote-bag/p/907', ar: '/نساء/حقائب/tote-bag/p/907' };
  expect(productFacts({ url, allCategories }).categories).toEqual([women, bags]);
  expect(productFacts({ url: '/p/907', allCategories: ['w'] }).categories).toEqual([
    { code: 'w', name: 'w' },
  ]);
  expect(productFacts({ categories: [bags] }).categories).toEqual([bags]);
  const breadcrumb = [categories[1], categories[0]];
  expect(productFacts({ categories: [], breadcrumb }).categories).toEqual([women, bags]);
  expect(productFacts({ categories: [], breadcrumb: [], url: url.en }).categories).toMatchObject([
    { name: 'Women' },
    { name: 'Bags' },
  ]);
  expect(productFacts({}).categories).toEqual([]);
});

test('a reduced product has its former price, from either back end', () => {
  const price = { value: 90 };
  const bestPrice = { amount: 120 };
  const priceInfo = { price: { amount: 90 }, priceTypeDetails: { basePrice: { bestPrice } } };
  for (const product of [{ price, basePrice: { value: 120 } }, { price, wasPrice: 120 }, { priceInfo }]) {
    expect(productFacts(product)).toMatchObject({ price: 90, wasPrice: 120 });
  }
});

test('a way of delivery without a name is reported by its code', () => {
  expect(cartFacts({ deliveryMode: { code: 'pickup' } }).deliveryMode).toBe('pickup');
});

test('a part of a bundle is not reported as free, but a gift is', () => {
  const [currencyIso, quantity] = ['AED', 2];
  const basePrice = { value: 40, currencyIso };
  const lines = [
    { entries: [{ quantity, basePrice }] },
    { quantity, basePrice, totalPrice: { value: 0, currencyIso } },
  ];
  expect(cartFacts({ entries: lines }).lines.map(({ unitPrice }) => unitPrice)).toEqual([40, 0]);
});
