import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { catalogue, special } from '@/testing/catalogue';
import { answerWith, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import type { Filter } from '../models/Filter';
import type { SearchResponse } from '../models/SearchResponse';
import { AlgoliaService } from './AlgoliaService';

beforeEach(async () => {
  await I18nService.init();
});

const facetOf = ({ facets }: SearchResponse, key: string) =>
  facets.find((facet) => facet.key === key) as Filter;
const keysOf = (filter: Filter) => filter.options.map(({ key }) => key);

test('a listing has products, its category’s name and filters, first those for sorting and category', async () => {
  const women = await AlgoliaService.getSearchResults({ categoryId: 'znwomen' });
  expect([
    women.products.length,
    women.categoryName,
    women.category?.breadcrumbs[0].name?.en,
    women.imageFormat,
  ]).toEqual([20, 'Women', 'Women', 'PORTRAIT']);
  expect(women.facets.slice(0, 2).map(({ key }) => key)).toEqual(['sort', 'categoryFacetValue.en']);
  expect(keysOf(facetOf(women, 'categoryFacetValue.en')).sort()).toEqual([
    'znwomen-accessories',
    'znwomen-clothing',
    'znwomen-shoes',
  ]);
  const [{ name, price, imagePortrait, badges }] = women.products;
  expect([name !== '', price > 0, imagePortrait.includes('w='), badges.length > 0]).toEqual([
    true,
    true,
    true,
    true,
  ]);
});

test('products of the searched department come first, and no others are lost', async () => {
  const find = async (query: string, department?: string) => {
    const { products, totalHits } = await AlgoliaService.getSearchResults({ query, department });
    return { totalHits, first: products[0].allCategories };
  };
  expect((await find('vase', 'Women')).totalHits).toBe((await find('vase')).totalHits);
  expect((await find('women shoes', 'Women')).totalHits).toBe((await find('women shoes')).totalHits);
  expect((await find('shoes', 'Women')).first).toContain('znwomen');
  expect((await find('shoes', 'Men')).first).toContain('znmen');
});

test.each([
  ['znmen-shoes', 'Y'],
  ['znmen-clothing', 'true'],
  ['znwomen-clothing', true],
])('merchandisers can have a filter of %s sorted by name with %j', async (categoryId, sort) => {
  const facets = [{ name: 'manufacturerName', title: { en: 'Label' }, sort }];
  answerWith('_Category/', { objectID: categoryId, facets });
  const filter = facetOf(await AlgoliaService.getSearchResults({ categoryId }), 'manufacturerName.en');
  expect(filter.title).toBe('Label');
  if (isHybris) expect(keysOf(filter)).toEqual(keysOf(filter).sort());
});

test('two values of a filter find more than one, and its other values stay available', async () => {
  const find = (...colours: string[]) =>
    AlgoliaService.getSearchResults({
      categoryId: 'znwomen',
      facets: colours.map((value) => ({ key: 'color.en', value })),
    });
  const [all, red, redOrBlue] = await Promise.all([find(), find('Red'), find('Red', 'Blue')]);
  expect(redOrBlue.totalHits).toBeGreaterThan(red.totalHits);
  expect(keysOf(facetOf(red, 'color.en'))).toEqual(keysOf(facetOf(all, 'color.en')));
  expect(keysOf(facetOf(red, 'manufacturerName.en')).length).toBeLessThanOrEqual(
    keysOf(facetOf(all, 'manufacturerName.en')).length,
  );
});

test("sorting and category can be among the filters, and the caller's criteria are not changed", async () => {
  const facets: ActiveFacet[] = [
    { key: 'sort', value: 'price-low-to-high' },
    { key: 'categoryFacetValue.en', value: 'znmen' },
  ];
  const criteria = Object.freeze({ categoryId: 'znwomen', facets: Object.freeze(facets) as ActiveFacet[] });
  const { products, categoryName } = await AlgoliaService.getSearchResults(criteria);
  const prices = products.map(({ price }) => price);
  expect([prices, categoryName]).toEqual([[...prices].sort((a, b) => a - b), 'Men']);
  expect(facets).toHaveLength(2);
});

test('a category without a record in the index is still listed', async () => {
  const { totalHits, category, categoryName } = await AlgoliaService.getSearchResults({
    categoryId: 'znedits-occasion-host',
  });
  expect([totalHits > 0, category, categoryName]).toEqual([true, null, '']);
});

test('products that have loaded do not wait for the record of their category', async () => {
  const letThrough = holdBack(({ method, url }) => method === 'GET' && url.endsWith('/znkids'));
  const { totalHits, category } = await AlgoliaService.getSearchResults({ categoryId: 'znkids' });
  expect([totalHits > 0, category]).toEqual([true, null]);
  letThrough();
});

test("a category's filters are listed once each, and stay when its record fails to load again", async () => {
  const find = async (...facets: ActiveFacet[]) =>
    (await AlgoliaService.getSearchResults({ categoryId: 'znwomen-shoes', facets })).facets.map(
      ({ key }) => key,
    );
  const categoryFilters = await find();
  expect(new Set(categoryFilters).size).toBe(categoryFilters.length);
  sandbox.shared.faults.push({ path: 'znwomen-shoes', times: 1, delay: 0, failure: 'error' });
  const red = await find({ key: 'color.en', value: 'Red' });
  expect(red.filter((key) => !categoryFilters.includes(key))).toEqual([]);
});

test('suggestions are texts, products and at most five categories, and none without a typed text', async () => {
  const suggestions = await AlgoliaService.getSuggestions({ query: 'dre' });
  expect(suggestions.texts[0].query).toBe('dresses');
  expect(suggestions.products[0].displayName).toMatch(/^[^<]*dress/i);
  expect(suggestions.categories).toHaveLength(5);
  expect(suggestions.queryId).not.toBe('');

  sandbox.shared.requests.length = 0;
  const nothing = await AlgoliaService.getSuggestions({ query: '' });
  expect([nothing.total, sandbox.shared.requests]).toEqual([0, []]);
});

test('products are suggested even if the shop has no suggested texts', async () => {
  answerWith('query_suggestions', { message: 'Index does not exist' }, 404);
  const { texts, products } = await AlgoliaService.getSuggestions({ query: 'dre' });
  expect([texts, products.length]).toEqual([[], 5]);
});

test('a search may redirect to a page, fail, or have no results', async () => {
  const { userData } = await AlgoliaService.getSuggestions({ query: 'offers' });
  expect(userData).toEqual([{ redirect: '/offers' }]);
  await expect(AlgoliaService.getSearchResults({ query: 'outage' })).rejects.toThrow();
  await expect(AlgoliaService.getSearchResults({ query: 'emptiness' })).rejects.toThrow('went wrong');
  expect((await AlgoliaService.getSuggestions({ query: 'emptiness' })).total).toBe(0);
});

test('products are found by their ids', async () => {
  const [one, other] = [special.videoFirst ?? special.soldOut, special.soldOut].map(
    ({ colours }) => colours[0].id,
  );
  const filters = [one, other].map((id) => `objectID:${id}`);
  const list = await AlgoliaService.getProductsById({ facetFilters: filters, isOwnList: true });
  expect(list.products.map(({ id }) => id).sort()).toEqual([...new Set([one, other])].sort());
});

test('all products of a list are found, also those without a name in the shopper’s language', async () => {
  const products = catalogue().products.filter(({ concept }) => concept === 'zento');
  const untranslated = products.find(({ name }) => name.en === 'Fringed Throw')!;
  const codes = [untranslated, ...products.slice(0, 24)].map(({ colours }) => colours[0].id);
  const facetFilters = codes.map((code) => `objectID:${code}`);
  const found = (await AlgoliaService.getProductsById({ facetFilters, isOwnList: true })).products;
  expect(found.map(({ id }) => id).sort()).toEqual([...new Set(codes)].sort());
  expect(found.find(({ id }) => id === codes[0])?.name).toBe(untranslated.name.ar);
});

test('the back end can also find products by id, and its failure is not an empty list', async () => {
  searchEngines.isProductLookup = true;
  configuration.change({ useBLCProductInfoLookUpAPI: true });
  const [one, other] = [special.standard, special.soldOut].map(({ colours }) => colours[0].id);
  const facetFilters = [`objectID:${one}`, other];
  const request = { facetFilters, isOwnList: true };
  const { products } = await AlgoliaService.getProductsById(request);
  expect(products.map(({ id }) => id).sort()).toEqual([one, other].sort());
  expect(sandbox.shared.requests.some(({ service }) => service === 'algolia')).toBe(false);

  sandbox.shared.settingsOf(isHybris ? 'commerce' : 'broadleaf').failure = 'error';
  await expect(AlgoliaService.getProductsById(request)).rejects.toThrow();
  expect(await AlgoliaService.getProductsById({ facetFilters })).toEqual({ products: [] });
  searchEngines.isProductLookup = false;
});

test('products found by the back end may come in a record', async () => {
  searchEngines.isProductLookup = true;
  configuration.change({ useBLCProductInfoLookUpAPI: true });
  answerWith('productdata', { count: 1, products: [{ objectID: 1 }] });
  const { products } = await AlgoliaService.getProductsById({ facetFilters: ['1'], isOwnList: true });
  searchEngines.isProductLookup = false;
  expect(products).toMatchObject([{ id: '1' }]);
});

test('a scanned code counts only products of the brands that the shop sells', async () => {
  const [{ barcode: query }] = special.standard.colours[0].skus;
  const count = (...brands: string[]) => AlgoliaService.countProducts({ query, extraTagFilters: brands });
  expect(await Promise.all([count('tillo', 'zento'), count('tillo')])).toEqual([1, 0]);
});

test.runIf(isHybris)('the Bloomreach mapper answers a listing together with its category', async () => {
  searchEngines.isBloomreachMapper = true;
  const { categoryName, products } = await AlgoliaService.getSearchResults({ categoryId: 'znwomen' });
  searchEngines.isBloomreachMapper = false;
  expect([categoryName, products.length]).toEqual(['Women', 20]);
  // An open listing keeps the engine that it began with.
  await AlgoliaService.getSearchResults({ categoryId: 'znwomen', page: 1, engine: 'mapper' });
  expect(sandbox.shared.requests.map(({ service }) => service)).toEqual(['bloomreach', 'bloomreach']);
});

test.runIf(isHybris)(
  'with the Bloomreach mapper, a category filled by rules can be filtered by category',
  async () => {
    const find = (...facets: ActiveFacet[]) =>
      AlgoliaService.getSearchResults({
        engine: 'mapper',
        categoryId: 'dyn-trending',
        fromUrl: '/ae/en/c/dyn-trending',
        facets,
      });
    const key = 'categoryFacetValue.en';
    const all = await find();
    const women = facetOf(all, key).options.find((option) => option.key === 'znwomen');
    const { totalHits, facets } = await find({ key, value: 'znwomen' });
    expect([totalHits, all.totalHits > totalHits]).toEqual([women?.count, true]);
    expect(facets.find((facet) => facet.key === key)?.options[0]).toMatchObject({
      key: expect.stringMatching(/^znwomen-/),
    });
  },
);

test.runIf(isHybris)('the shopper’s lists use the account that the shop has configured', async () => {
  configuration.change({ algolia: { appId: 'OTHER' } });
  const accounts: unknown[] = [];
  holdBack((request) => {
    accounts.push(request.headers.get('X-Algolia-Application-Id'));
    return false;
  });
  await AlgoliaService.getProductsById({ facetFilters: ['objectID:1'], isOwnList: true }).catch(() => {});
  expect(accounts).toEqual(['OTHER']);
});
