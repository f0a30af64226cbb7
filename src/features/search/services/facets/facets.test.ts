/*
 * Checks how raw facet counts become filters: discount steps, the order of ages and sizes, titles,
 * the category tree and the names of the sort orders. Most tests pass small tables of value and
 * count to one builder and compare keys or titles of the resulting options in order. The setup and
 * the texts are shared state, so they are prepared before each test, and a test that needs another
 * layout or language changes them itself.
 */
import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { runAs } from '@/testing/runAs';
import { AlgoliaCategoryResponse } from '../../models/AlgoliaCategoryResponse';
import { createAgeFilter } from './ageFilter';
import { extractCategoryFacets } from './allowedFacets';
import { createCategoryFilter, extractCategories } from './categoryFilter';
import { createFilter } from './createFilter';
import { createDiscountFilter } from './discountFilter';
import { createSortFilter } from './extractFacets';
import { groupSizes } from './sizeGroup';

beforeEach(async () => {
  // Comes before the texts are loaded, and gives each test the default setup again after one that
  // ran with its own.
  runAs();
  await I18nService.init();
});

test('a discount step counts all products at or above it, the lowest one only those below 10%', () => {
  // The values fall into the steps 0, 10, 20 and 30. Step 20 counts 4 + 1 = 5, and step 10 counts
  // 3 + 4 + 1 = 8. The "*" is no number, so its 10 products appear nowhere.
  const { options } = createDiscountFilter(
    { key: 'percentageDiscount', title: 'Discount' },
    { 5: 2, 15: 3, 25: 4, 30: 1, '*': 10 },
  );
  expect(options.map(({ key, count }) => [key, count])).toEqual([
    ['percentageDiscount >= 30', 1],
    ['percentageDiscount >= 20', 5],
    ['percentageDiscount >= 10', 8],
    ['percentageDiscount < 10', 2],
  ]);
});

/**
 * All counts are 1, so they can't influence the order.
 */
const agesOf = (values: string[]) =>
  createAgeFilter(
    { key: 'ageGroup.en', title: 'Age' },
    Object.fromEntries(values.map((value) => [value, 1])),
  ).options.map(({ title }) => title);

test('ages are sorted from months to years, and texts without a plain age come last', () => {
  // Two ages in months, then four in years, the one in Arabic digits among them by its 5. Next
  // come those without a unit: "0" first, then two texts without a number, which tie as infinite
  // and are ordered by their letters. Brackets come last.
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
  // The input is reversed, so the expected order can't simply be that of the input.
  expect(agesOf([...sorted].reverse())).toEqual(sorted);
});

test('an Arabic age range is reversed in a right-to-left layout', () => {
  runAs({ isRTL: true });
  expect(agesOf(['2-4 سنوات'])).toEqual(['4-2 سنوات']);
});

test('products without a colour add no nameless option to the filter', () => {
  // The key of the blank value is dropped although it has the higher count.
  const { options } = createFilter({ key: 'color.en', title: 'Colour' }, { '': 4, Red: 3 }, false);
  expect(options.map(({ key }) => key)).toEqual(['Red']);
});

test('a facet without a title from merchandisers has the app’s own', () => {
  // The first facet brings its own title, the second falls back to the app's title for "color",
  // and the third is unknown to the app, so its name has to serve.
  const facets = [{ name: 'color', title: { en: 'Shade' } }, { name: 'color' }, { name: 'heel' }];
  const titles = extractCategoryFacets(readModel(AlgoliaCategoryResponse, { facets })).map(
    ({ title }) => title,
  );
  expect(titles).toEqual(['Shade', 'Colour', 'heel']);
});

test('sizes are sorted from small to large', () => {
  const sorted = ['XXS', 'XS', 'M', 'L', 'XL', 'XXL', '3XL', '9', '10', '38', '38 Long', 'One size'];
  const ordered = (titles: string[]) =>
    createFilter(
      { key: 'size.en', title: 'Size' },
      Object.fromEntries(titles.map((title, at) => [title, at])),
      false,
    ).options.map(({ key }) => key);
  expect(ordered([...sorted].reverse())).toEqual(sorted);
  // The unit outweighs the number: 1 TB belongs after 512 GB.
  expect(ordered(['1 TB', '512 GB', '64 GB'])).toEqual(['64 GB', '512 GB', '1 TB']);
  // A number within a name doesn't make it a size, so these are expected in alphabetical order.
  expect(ordered(['Forever 21', 'Adidas'])).toEqual(['Adidas', 'Forever 21']);
});

test('a category with two titles has that with more products, and hidden categories are left out', () => {
  // "Men" and "Gentlemen" share an id, and 5 products win over 3. "Old" is hidden by its "true"
  // despite having the highest count, and "broken" has no title at all.
  const values = {
    'znmen#Men#false#/c/znmen#2': 5,
    'znmen#Gentlemen#false##2': 3,
    'znold#Old#true#/c/znold#1': 50,
    broken: 9,
    'znwomen#Women#false#/c/znwomen#1': 8,
    'znkids#Kids#false#/c/znkids#3': 4,
  };
  const top = extractCategories(values, 'noncategory');
  // The order is that of the counts 8, 5 and 4. The last number is only carried along for later
  // sorting.
  expect(top.map(({ id, title, count, displayOrder }) => [id, title, count, displayOrder])).toEqual([
    ['znwomen', 'Women', 8, 1],
    ['znmen', 'Men', 5, 2],
    ['znkids', 'Kids', 4, 3],
  ]);
  expect(top[1].url).toBe('/c/znmen');
});

test.each([
  [{}, ['zt-men', 'zt-women']],
  [{ categoryId: 'zt-women' }, ['zt-women-shoes', 'zt-women-t-shirts']],
])(
  'the categories of %o are those one level below, also when codes have hyphens of their own',
  (criteria, ids) => {
    // "zt-women-shoes-heels" lies below "zt-women-shoes" and is left out in both cases.
    // "zt-women-t-shirts" has just as many hyphens, but no listed code "zt-women-t" stands above
    // it, so it counts as one level below "zt-women".
    const codes = ['zt-women', 'zt-women-shoes', 'zt-women-shoes-heels', 'zt-women-t-shirts', 'zt-men'];
    // The place is 1 for all, so sorting by place or by title gives the same order.
    const values = Object.fromEntries(codes.map((code) => [`${code}#${code}#false#/c/${code}#1`, 1]));
    // One of them comes a second time, without its link.
    values['zt-women-shoes#Shoes#false##1'] = 1;
    // Not translated yet.
    values['zt-kids##false#/c/zt-kids#1'] = 1;
    const { options } = createCategoryFilter({ 'categoryFacetValue.en': values }, criteria);
    expect(options.map(({ key }) => key)).toEqual(ids);
  },
);

test.each([
  [['128 GB', '1 TB'], 'Capacity'],
  [['128 جيجابايت', '256 جيجابايت'], 'Capacity'],
  [['S', 'M'], 'Size'],
])('the filter for sizes such as %s has the title "%s"', (sizes, heading) => {
  // The title given here is expected to be replaced by a heading that depends on the sizes
  // themselves, with storage units recognised in either script.
  const filter = createFilter(
    { key: 'sizeAll', title: 'sizes' },
    Object.fromEntries(sizes.map((size) => [size, 1])),
    false,
  );
  expect(groupSizes([filter])[0].title).toBe(heading);
});

test('sort orders are named in the language of the texts, whatever direction the app was started in', async () => {
  // A function, so that the filter is built anew after each change of language.
  const names = () => createSortFilter().options.map(({ displayTitle }) => displayTitle);
  expect(names()).toContain('Price: Low to High');
  await I18nService.changeLanguage();
  // A single Latin letter in the joined names would mean that one of them was still in English.
  expect(names().join()).not.toMatch(/[a-z]/i);
  // Switches back, so that the changed language isn't left behind.
  await I18nService.changeLanguage();
});
