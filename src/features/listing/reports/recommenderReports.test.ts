import { expect, test } from 'vitest';
import { takesRail } from './recommenderReports';

const category = 'znwomen';
const colour = { key: 'color.en', value: 'Blue' };

test.each([
  ['a category', { category, active: [] }, true],
  ['one in its usual order', { category, active: [{ key: 'sort', value: 'relevance' }] }, true],
  ['one in another order', { category, active: [{ key: 'sort', value: 'price-low-to-high' }] }, false],
  ['one with a filter', { category, active: [colour] }, true],
  ['gift cards', { category: 'giftcard', active: [] }, false],
  ['a search within a category', { category, query: 'dress', active: [] }, false],
  ['a search', { category: '', query: 'dress', active: [] }, false],
])('recommendations stand above products: %s', (_, subject, expected) => {
  expect(takesRail(subject)).toBe(expected);
});
