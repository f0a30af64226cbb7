import { expect, test } from 'vitest';
import { showsRail } from './recommenderReports';

const category = 'znwomen';
const colour = { key: 'color.en', value: 'Blue' };

test.each([
  ['a category', { category, active: [] }, true],
  ['a category in its usual order', { category, active: [{ key: 'sort', value: 'relevance' }] }, true],
  ['a category in another order', { category, active: [{ key: 'sort', value: 'price-low-to-high' }] }, false],
  ['a category with a filter', { category, active: [colour] }, true],
  ['gift cards', { category: 'giftcard', active: [] }, false],
  ['a search within a category', { category, query: 'dress', active: [] }, false],
  ['a search', { category: '', query: 'dress', active: [] }, false],
])('whether recommendations are shown above the products of %s', (_, subject, expected) => {
  expect(showsRail(subject)).toBe(expected);
});
