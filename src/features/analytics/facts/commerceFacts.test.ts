import { expect, test } from 'vitest';
import { productFacts } from './commerceFacts';

test('a product’s categories lead from the top of the shop to its shelf, whichever back end tells them', () => {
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
  expect(productFacts({ breadcrumbs }).categories).toEqual([women, bags]);
  expect(productFacts({ categories: [bags] }).categories).toEqual([bags]);
  expect(productFacts({}).categories).toEqual([]);
});
