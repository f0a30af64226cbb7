import { expect, test } from 'vitest';
import { type ActiveFacet, FilterType } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { Filter } from '../models/Filter';
import { FilterOption } from '../models/FilterOption';
import { SearchActions } from './SearchActions';
import { SearchSelector } from './SearchSelector';
import { initialSearchState, type SearchState } from './SearchState';
import { searchReducer } from './searchReducer';

const facet = (key: string, value: string): ActiveFacet => ({ key, value });
const run = (actions: { type: string }[], from: SearchState = initialSearchState) => ({
  search: actions.reduce<SearchState>(searchReducer, from),
});

const brand = facet('manufacturerName.en', 'Ardessa');
const opened = [SearchActions.updateSearchCriteria({ facets: [brand] }, 'list')];

test.each<[string, { type: string }[], ActiveFacet[]]>([
  [
    'the category of a link, which it repeats among its filters, is none of them',
    [
      SearchActions.updateSearchCriteria(
        { categoryId: 'women', facets: [facet('allCategories', 'women'), facet('allCategories', 'sale')] },
        'list',
      ),
    ],
    [facet('allCategories', 'sale')],
  ],
  [
    'a new sorting replaces the old one',
    [
      SearchActions.addFilter(facet('sort', 'discount'), 'list'),
      SearchActions.addFilter(facet('sort', 'relevance'), 'list'),
    ],
    [brand, facet('sort', 'relevance')],
  ],
  [
    'a new price range replaces the old one',
    [
      SearchActions.addFilter(facet('price', '100 to 300'), 'list'),
      SearchActions.addFilter(facet('price', '200 to 500'), 'list'),
    ],
    [brand, facet('price', '200 to 500')],
  ],
  [
    'several price bands can be chosen',
    [
      SearchActions.addFilter(facet('price', '0 to 50'), 'list', true),
      SearchActions.addFilter(facet('price', '50 to 90'), 'list', true),
    ],
    [brand, facet('price', '0 to 50'), facet('price', '50 to 90')],
  ],
  [
    'a value is removed only from its own filter',
    [
      SearchActions.addFilter(facet('sizeYear.en', '10'), 'list'),
      SearchActions.addFilter(facet('sizeNumeric.en', '10'), 'list'),
      SearchActions.removeFilter(facet('sizeNumeric.en', '10'), 'list'),
    ],
    [brand, facet('sizeYear.en', '10')],
  ],
  [
    'clearing a filter keeps another one whose name begins the same',
    [
      SearchActions.addFilter(facet('size', 'M'), 'list'),
      SearchActions.addFilter(facet('sizeSystem', 'EU'), 'list'),
      SearchActions.clearFacetFilters('size', 'list'),
    ],
    [brand, facet('sizeSystem', 'EU')],
  ],
  [
    'clearing all filters keeps the sorting and those that the listing opened with',
    [
      SearchActions.addFilter(facet('color.en', 'Red'), 'list'),
      SearchActions.addFilter(facet('sort', 'discount'), 'list'),
      SearchActions.removeFilter(brand, 'list'),
      SearchActions.clearAllFilters('list'),
    ],
    [brand, facet('sort', 'discount')],
  ],
])('%s', (_, actions, expected) => {
  expect(SearchSelector.getActiveFilters(run([...opened, ...actions]), 'list')).toEqual(expected);
});

test('a listing opened from another one starts with its filters, and does not change them there', () => {
  const category = facet('categoryFacetValue.en', 'znwomen');
  const state = run([
    ...opened,
    SearchActions.copySearchData('list', 'list-znwomen'),
    SearchActions.addFilter(category, 'list-znwomen'),
  ]);
  expect(SearchSelector.getActiveFilters(state, 'list-znwomen')).toEqual([brand, category]);
  expect(SearchSelector.getActiveFilters(state, 'list')).toEqual([brand]);
});

const discounts = (...keys: string[]) =>
  new Filter(
    'percentageDiscount',
    'Discount',
    FilterType.Single,
    keys.map((key) => new FilterOption(key, key, 1)),
  );

test('while a discount is chosen the others stay available, with the chosen one marked', () => {
  const optionsOf = (state: { search: SearchState }) =>
    (SearchSelector.getFilters(state, 'list')[0] as Filter).options.map(({ key, isActive }) => [
      key,
      isActive,
    ]);
  const answer = (...keys: string[]) =>
    SearchActions.storeFacets({ facets: [discounts(...keys)], totalHits: 1 }, 'list');
  const before = [answer('>= 10', '>= 30')];
  const chosen = SearchActions.addFilter(facet('percentageDiscount', '>= 30'), 'list');
  expect(optionsOf(run([...before, chosen, answer('>= 30')]))).toEqual([
    ['>= 10', false],
    ['>= 30', true],
  ]);
  expect(optionsOf(run([...before, answer('>= 30')]))).toEqual([['>= 30', false]]);
});

test('a price keeps its place among the filters when the answer leaves it out', () => {
  const list = (...keys: string[]) =>
    keys.map((key) => new Filter(key, key, FilterType.Multiple, [new FilterOption('0 to 50', '', 1)]));
  const state = run([
    SearchActions.storeFacets({ facets: list('size', 'price', 'badge.title'), totalHits: 9 }, 'list'),
    SearchActions.addFilter(facet('price', '0 to 50'), 'list', true),
    SearchActions.storeFacets({ facets: list('size', 'badge.title'), totalHits: 1 }, 'list'),
  ]);
  expect(SearchSelector.getFilters(state, 'list').map(({ key }) => key)).toEqual([
    'size',
    'price',
    'badge.title',
  ]);
});

test.each(['percentageDiscount', 'New Arrivals'])(
  'the counts of the other values of %s are kept until another filter changes',
  (name) => {
    const answer = (counts: Record<string, number>) => {
      const options = Object.entries(counts).map(([key, count]) => new FilterOption(key, key, count));
      const facets = [new Filter(name, name, FilterType.Single, options)];
      return SearchActions.storeFacets({ facets, totalHits: 1 }, 'list');
    };
    const counts = (actions: { type: string }[]) =>
      run(actions).search.byKey.list?.facets[0].options.map(({ count }) => count);
    const chosen = [
      answer({ few: 61, many: 9 }),
      SearchActions.addFilter(facet(name, 'many'), 'list'),
      answer({ many: 9 }),
    ];
    expect(counts(chosen)).toEqual([61, 9]);
    // The brand does not change this count, but the other one is unknown.
    expect(counts([...chosen, SearchActions.addFilter(brand, 'list'), answer({ many: 9 })])).toEqual([0, 9]);
  },
);

test('a brand that a link writes in other capitals is marked in its filter', () => {
  const brands = new Filter(brand.key, 'Brand', FilterType.Multiple, [
    new FilterOption('ARDESSA', 'ARDESSA', 4),
  ]);
  const state = run([...opened, SearchActions.storeFacets({ facets: [brands], totalHits: 4 }, 'list')]);
  const [filter] = SearchSelector.getFilters(state, 'list') as Filter[];
  expect(filter.options[0].isActive).toBe(true);
});

test('a closed listing is removed from the store', () => {
  const open = run([SearchActions.countProducts('Home~1'), SearchActions.countProducts('Home')]).search;
  expect(Object.keys(run([CommonActions.forgetSearch('Home~1')], open).search.byKey)).toEqual(['Home']);
});
