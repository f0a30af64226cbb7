/*
 * Checks what is sent to the search engine for given criteria: the queries of a listing, the page
 * header for the mapper, and the criteria read back from an address. Most expectations compare
 * filter lists exactly, so the order of their entries matters. The tests share the default filters
 * and facets declared at the top, and a hook resets the engine switch and the clock between them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import type { SearchCriteria } from '../models/SearchCriteria';
import { createPageHeader } from './pageHeader';
import { createListingQueries } from './searchQueries';

// The switch is shared by the whole module, so leaving it on would put the defaults first in later
// tests.
afterEach(() => {
  searchEngines.isBloomreachMapper = false;
  vi.useRealTimers();
});

const defaults = ['inStock:1', 'approvalStatus:1'];
const always = ['price > 0.001', 'percentageDiscount>=0', 'percentageDiscount<=100'];
const red = { key: 'color.en', value: 'Red' };
const blue = { key: 'color.en', value: 'Blue' };
const brand = { key: 'manufacturerName.en', value: 'Ardessa' };

test('each filter in use gets another query, which counts its values as if none were chosen', () => {
  const [products, colours, brands, ...others] = createListingQueries({
    query: 'dress',
    facets: [red, brand, blue],
  });
  // An inner list holds alternatives, while all outer entries must match: red or blue, and of this
  // brand.
  const colourFilter = ['color.en:Red', 'color.en:Blue'];
  const brandFilter = ['manufacturerName.en:Ardessa'];
  expect(products).toMatchObject({
    query: 'dress',
    page: 0,
    hitsPerPage: 20,
    facets: ['*'],
    facetFilters: [colourFilter, brandFilter, ...defaults],
    numericFilters: always,
    clickAnalytics: true,
  });
  // A counting query needs only facet numbers, so it asks for a single hit without attributes. It
  // leaves out its own facet's filter and keeps the other's.
  const count = { query: 'dress', page: 0, hitsPerPage: 1, attributesToRetrieve: [], analytics: false };
  expect(colours).toMatchObject({ ...count, facets: ['color.en'], facetFilters: [brandFilter, ...defaults] });
  expect(brands).toMatchObject({
    ...count,
    facets: ['manufacturerName.en'],
    facetFilters: [colourFilter, ...defaults],
  });
  // Two colours share one facet, so three choices give two counting queries, not three.
  expect(others).toEqual([]);
});

test('numeric filters, sorting and category add no query', () => {
  // Months count from 0, so this is the afternoon of 10 March. The expected range ends at the
  // midnight before it and begins seven days of 86,400,000 ms earlier.
  vi.useFakeTimers({ now: new Date(2026, 2, 10, 15, 30) });
  const midnight = new Date(2026, 2, 10).getTime();
  const facets = [
    { key: 'price', value: '10 to 50' },
    { key: 'percentageDiscount', value: 'percentageDiscount >= 30' },
    { key: 'sizeRank', value: '>=3' },
    { key: 'newArrivals', value: 'Last 7 days' },
    { key: 'newArrivals', value: 'Nobody offers this' },
    { key: 'sort', value: 'discount' },
    { key: 'categoryFacetValue.en', value: 'znwomen' },
  ];
  const queries = createListingQueries({ facets });
  expect(queries).toHaveLength(1);
  // Neither the sort nor the category value may turn up here, and the unknown arrival period must
  // add no numeric filter below.
  expect(queries[0].facetFilters).toEqual(defaults);
  // The index accepts them in any order.
  expect(queries[0].numericFilters?.flat().sort()).toEqual(
    [
      ...always,
      'price:10 TO 50',
      'percentageDiscount >= 30',
      'sizeRank>=3',
      `onlineDate: ${midnight - 7 * 86_400_000} TO ${midnight}`,
    ].sort(),
  );
});

test('several price bands find products in any of them', () => {
  // The first band is repeated on purpose: it must be sent once. Both bands share one inner list,
  // because as separate entries a price would have to lie in both.
  const bands = ['10 to 50', '50 to 90', '10 to 50'].map((value) => ({ key: 'price', value }));
  const [{ numericFilters }] = createListingQueries({ facets: bands });
  expect(numericFilters?.at(-1)).toEqual(['price:10 TO 50', 'price:50 TO 90']);
});

test("the category, the caller's filters and the stock in stores are put into the query", () => {
  const category = 'allCategories:znwomen';
  const filters = (criteria: SearchCriteria) => createListingQueries(criteria)[0].facetFilters;
  // The category is expected twice, the second time as a group of its own.
  expect(filters({ categoryId: 'znwomen' })).toEqual([...defaults, category, [category]]);
  // Stock in stores widens the first default into a pair of alternatives instead of adding a
  // condition.
  expect(filters({ isSSEActive: true })).toEqual([['inStockSSE:1', 'inStock:1'], 'approvalStatus:1']);
  // The caller's filters come first, then the shopper's, then the defaults.
  expect(filters({ facetFilter: ['a:1'], facets: [red] })).toEqual(['a:1', ['color.en:Red'], ...defaults]);
  expect(createListingQueries({ extraTagFilters: ['zento', 'tillo'] })[0].tagFilters).toBe(
    '[["zento","tillo"]]',
  );
});

test.runIf(isHybris)(
  'the Bloomreach mapper gets the default filters first, and the type and address of the page',
  async () => {
    await I18nService.init();
    // The criteria below name no engine, so this switch decides.
    searchEngines.isBloomreachMapper = true;
    expect(createListingQueries({ categoryId: 'znwomen', facets: [red] })[0].facetFilters).toEqual([
      ...defaults,
      'allCategories:znwomen',
      ['color.en:Red'],
    ]);
    const page = (criteria: SearchCriteria) => {
      const { pageType, url, originalUrl } = createPageHeader(criteria);
      // Cutting off the base leaves only the part that depends on the criteria, whatever the
      // configuration.
      return [pageType, url.slice(originalUrl.length)];
    };
    expect(page({ categoryId: 'znwomen', query: ' ' })).toEqual(['category', '/c/znwomen']);
    expect(page({ categoryId: 'znwomen', query: ' dress ' })).toEqual(['search', '/q/dress']);
    expect(page({ order: 'new-arrivals' })).toEqual(['search', '/q/searchAll/index:recent-products']);
  },
);

// A lone "%" is no valid escape, and decodeURIComponent would throw on it. An encoded "&" must
// stay inside the value instead of ending it.
test('an address with a single "%" can be read, and so can a name with "&"', () => {
  const read = (url: string) => getSearchParameters(url);
  expect(read('/search?q=100%').query).toBe('100%');
  expect(read('/search?q=allPromotions.en:Buy%20%26%20Save').facets).toEqual([
    { key: 'allPromotions.en', value: 'Buy & Save' },
  ]);
  expect(read('/offers')).toEqual({ facets: [] });
});
