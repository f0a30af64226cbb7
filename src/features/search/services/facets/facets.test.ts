import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { createAgeFilter } from './ageFilter';
import { extractTopCategories } from './categoryFilter';
import { createFilter } from './createFilter';
import { createDiscountFilter } from './discountFilter';
import { transformSizeFilters } from './sizeGroup';

beforeEach(async () => {
  runAs();
  await I18nService.init();
});

test('a discount counts all at or above it, the lowest one only its own', () => {
  const { options } = createDiscountFilter(
    { key: 'percentageDiscount', title: 'Discount' },
    { 5: 2, 15: 3, 25: 4, 30: 1 },
  );
  expect(options.map(({ key, count }) => [key, count])).toEqual([
    ['percentageDiscount >= 30', 1],
    ['percentageDiscount >= 20', 5],
    ['percentageDiscount >= 10', 8],
    ['percentageDiscount < 10', 2],
  ]);
});

const agesOf = (values: string[]) =>
  createAgeFilter(
    { key: 'ageGroup.en', title: 'Age' },
    Object.fromEntries(values.map((value) => [value, 1])),
  ).options.map(({ title }) => title);

test('ages go from months to years, from low to high; words and brackets come last', () => {
  const sorted = [
    'up to 6 Months',
    '6-12 Months',
    'up to 2 Years',
    '3 Years',
    '3-5 Years',
    '٥-٧ سنوات',
    '0',
    'All ages',
    'Any',
    '4-6 Years (tall)',
  ];
  expect(agesOf([...sorted].reverse())).toEqual(sorted);
});

test('in a layout from the right a range of ages is turned round', () => {
  runAs({ isRTL: true });
  expect(agesOf(['2-4 سنوات'])).toEqual(['4-2 سنوات']);
});

test('sizes go from small to large where they are not ordered by their products', () => {
  const sorted = ['XXS', 'XS', 'M', 'L', 'XL', 'XXL', '3XL', '9', '10', '38', '38 Long', 'One size'];
  const ordered = (titles: string[]) =>
    createFilter(
      { key: 'size.en', title: 'Size' },
      Object.fromEntries(titles.map((title, at) => [title, at])),
      false,
    ).options.map(({ key }) => key);
  expect(ordered([...sorted].reverse())).toEqual(sorted);
  expect(ordered(['1 TB', '512 GB', '64 GB'])).toEqual(['64 GB', '512 GB', '1 TB']);
});

test('of a category with two titles the one with more products counts; hidden ones never show', () => {
  const values = {
    'znmen#Men#false#/c/znmen#2': 5,
    'znmen#Gentlemen#false##2': 3,
    'znold#Old#true#/c/znold#1': 50,
    broken: 9,
    'znwomen#Women#false#/c/znwomen#1': 8,
  };
  const top = extractTopCategories(values, 'noncategory', 5);
  expect(top.map(({ id, title, count, displayOrder }) => [id, title, count, displayOrder])).toEqual([
    ['znwomen', 'Women', 8, 1],
    ['znmen', 'Men', 5, 2],
  ]);
  if (!isHybris) expect(top[1].url).toBe('/c/znmen');
});

test.each([
  [['128 GB', '1 TB'], 'Capacity'],
  [['128 جيجابايت', '256 جيجابايت'], 'Capacity'],
  [['S', 'M'], 'Size'],
])('sizes such as %s are headed "%s"', (sizes, heading) => {
  const filter = createFilter(
    { key: 'sizeAll', title: 'sizes' },
    Object.fromEntries(sizes.map((size) => [size, 1])),
    false,
  );
  expect(transformSizeFilters([filter])[0].title).toBe(heading);
});
