/*
 * Checks the engine's search from the criteria to the finished models, against answers that the
 * sandbox gives, and getFilterUrl on its own. Tests bend the surroundings through runAs, the
 * configuration, rewording of answers, planned faults or a replaced fetch. The expected counts and
 * names therefore depend on the sandbox's catalogue.
 */
import { beforeEach, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { need, reword, sandbox } from '@/testing/sandbox';
import type { Filter, FilterGroup } from '../../models/Filter';
import type { SearchResponse } from '../../models/SearchResponse';
import { BloomreachSearchService } from './BloomreachSearchService';
import { getFilterUrl } from './filterUrl';

// Sets shop, configuration and language anew, so that the "pellan" concept or a warehouse setting
// from one test doesn't reach the next.
beforeEach(async () => {
  runAs();
  configuration.use(undefined);
  await I18nService.init();
});

const { getBLRSearchResults: find, getBLRSuggestions } = BloomreachSearchService;

/**
 * Several values of one filter are several facets with the same key: chosen('colors', 'Red',
 * 'Blue') gives two.
 */
const chosen = (key: string, ...values: string[]): ActiveFacet[] => values.map((value) => ({ key, value }));

// Values of one filter are joined by OR in brackets, while each further filter gets an fq of its
// own. Texts are quoted, with inner quotes escaped; ranges are not, so "10 to 50" becomes [10 TO
// 50] and ">3" becomes [3 TO *].
test.each<[string, ActiveFacet[], string]>([
  ['two values of one filter', chosen('colors', 'Red', 'Dark "Blue"'), 'colors:("Red" OR "Dark \\"Blue\\"")'],
  [
    'price bands',
    [...chosen('price', '10 to 50', '90 to 120'), ...chosen('colors', 'Red')],
    'sale_price:([10 TO 50] OR [90 TO 120])&fq=colors:"Red"',
  ],
  ['a discount from the filter', chosen('percentageDiscount', '10 TO *'), 'Percentage discount:[10 TO *]'],
  ['the lowest discounts', chosen('percentageDiscount', '* TO 10'), 'Percentage discount:[* TO 10]'],
  [
    'a discount from a link',
    chosen('percentageDiscount', 'percentageDiscount:10 to 50'),
    'Percentage discount:[10 TO 50]',
  ],
  ['the number of sizes left', chosen('sizeRank', '>3'), 'sizeRank:[3 TO *]'],
  ['the days since arrival', chosen('onlineDays', '0 TO 7'), 'onlineDays:[0 TO 7]'],
  ['a size', chosen('sizeYear', '4'), 'sizeYear:"4"'],
  ['sorting by relevance, which adds nothing', chosen('sort', 'relevance'), ''],
])('the query for %s', (_, facets, expected) => {
  // The && keeps an empty expectation empty; otherwise the relevance case would expect a bare
  // "&fq=".
  expect(decodeURIComponent(getFilterUrl(facets))).toBe(expected && `&fq=${expected}`);
});

test('sizes of several systems are combined into one filter over several fields', () => {
  const url = getFilterUrl([
    ...chosen('sizeYear', '4', '5'),
    ...chosen('size', 'M'),
    ...chosen('sort', 'discount'),
  ]);
  // The fields are joined by OR because a product fits if it has any of the sizes in whichever
  // system. The plus in the sorting stays, as decodeURIComponent doesn't turn it into a space.
  expect(decodeURIComponent(url)).toBe(
    '&efq="sizeYear":("4" OR "5") OR "المقاس|Size":"M"&sort=percentageDiscount+desc',
  );
});

const facet = ({ facets }: SearchResponse, key: string) =>
  facets.find((filter) => filter.key === key) as Filter;
const keysOf = (filter: Filter) => filter.options.map(({ key }) => key);

test('a category has its name, picture format and filters, whose other values stay available', async () => {
  const all = await find({ categoryId: 'znwomen' });
  expect([all.products.length, all.categoryName, all.imageFormat]).toEqual([20, 'Women', 'PORTRAIT']);
  // Sorted on purpose: the order of the subcategories is not part of what is checked.
  expect(keysOf(facet(all, 'categoryFacetValue.en')).sort()).toEqual([
    'znwomen-accessories',
    'znwomen-clothing',
    'znwomen-shoes',
  ]);
  const sizes = all.facets.find(({ key }) => key === 'size') as FilterGroup;
  // The options of the size filter are size systems, so this asks for at least two systems, not
  // two sizes.
  expect(sizes.options.length).toBeGreaterThan(1);

  const red = await find({ categoryId: 'znwomen', facets: chosen('colors', 'Red') });
  const either = await find({ categoryId: 'znwomen', facets: chosen('colors', 'Red', 'Blue') });
  expect(red.totalHits).toBeGreaterThan(0);
  // A second colour must widen the result; if values were combined by AND, it would shrink.
  expect(either.totalHits).toBeGreaterThan(red.totalHits);
  // Choosing red must leave the other colours on offer, or the shopper could not add one.
  expect(keysOf(facet(red, 'colors'))).toEqual(keysOf(facet(all, 'colors')));
});

test('every filter value finds as many products as it announces', async () => {
  const all = await find({ query: 'shirt' });
  // A grouped size filter is replaced by its systems, since a size is chosen under the key of its
  // system. Other filters are wrapped in an array so that flatMap treats both alike.
  const offered = all.facets
    .flatMap(
      (filter) =>
        ('options' in filter.options[0] && filter.key === 'size' ? filter.options : [filter]) as Filter[],
    )
    .filter(({ key }) => !['sort', 'price'].includes(key));
  // Without this, an empty list would skip the loop and the test would pass without checking
  // anything.
  expect(offered.length).toBeGreaterThan(5);
  for (const { key, options } of offered) {
    // Only the first option of each filter is tried, which keeps it to one search per filter.
    const [option] = options;
    const { totalHits } = await find({ query: 'shirt', facets: chosen(key, String(option.key)) });
    // The key is on both sides only so that a failure names the filter.
    expect([key, totalHits]).toEqual([key, option.count]);
  }
});

test.each<[string, ActiveFacet[]]>([
  ['a size', chosen('sizeAll', 'XS')],
  ['a sister brand', chosen('concept.en', 'Dovrin')],
  ['a seller', chosen('vendorRef', 'M2001')],
  ['a shoe size', chosen('sizeNumeric.en', '40')],
  ['a highlight', chosen('badge.title.en', 'New')],
  ['new arrivals', chosen('newArrivals', 'Last 7 days')],
])('a link filtered by %s finds fewer products, but some', async (_, facets) => {
  runAs({ concept: 'pellan' });
  const [all, some] = await Promise.all([find({ query: '*' }), find({ query: '*', facets })]);
  // The two bounds catch different errors: a filter that matches nothing gives 0, and one that is
  // ignored gives the full total.
  expect(some.totalHits).toBeGreaterThan(0);
  expect(some.totalHits).toBeLessThan(all.totalHits);
});

test('pages follow the sorting, and a search can be limited to a category', async () => {
  const facets = chosen('sort', 'price-low-to-high');
  const [first, second] = await Promise.all(
    [0, 1].map((page) => find({ categoryId: 'znwomen', facets, page })),
  );
  const prices = [...first.products, ...second.products].map(({ price }) => price);
  // Sorts a copy, because sort changes its array and would otherwise compare it with itself. As
  // pages 0 and 1 are joined, the order must also hold across the page break.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  const everywhere = await find({ query: 'shirt' });
  const within = await find({ query: 'shirt', facets: chosen('categoryFacetValue.en', 'znwomen') });
  expect(within.totalHits).toBeLessThan(everywhere.totalHits);
  // The category comes from a facet here, not from categoryId, and must still supply the name.
  expect(within.categoryName).toBe('Women');
});

test('products without a price are not listed', async () => {
  const facets = chosen('sort', 'price-low-to-high');
  const { products } = await find({ categoryId: 'znhome-living-decor', facets });
  // With the lowest price first, a product priced 0 would lead the list, so checking the first one
  // covers them all.
  expect(products[0].price).toBeGreaterThan(0);
});

test('a category filled by rules can be filtered by category', async () => {
  const all = await find({ categoryId: 'dyn-trending' });
  const women = await find({
    categoryId: 'dyn-trending',
    facets: chosen('categoryFacetValue.en', 'znwomen-clothing'),
  });
  expect(all.totalHits).toBe(40);
  // The rule-based category offers ordinary categories as filter values, and one of these is what
  // the second search chose.
  expect(keysOf(facet(all, 'categoryFacetValue.en'))).toContain('znwomen-clothing');
  expect(women.totalHits).toBeGreaterThan(0);
  expect(women.totalHits).toBeLessThan(40);
});

test('large items are listed only if the warehouse delivers them, all others always', async () => {
  runAs({ concept: 'pellan' });
  // The shop's published configuration.
  const bloomreachConfig = { ...ConfigHelper.bloomreachConfig(), warehouseField: 'stockWarehouses' };
  configuration.use({ ...configuration.current(), bloomreachConfig });
  const sofa = 'majlis corner sofa';
  const isListed = async (query: string, warehouse?: string) =>
    (await find({ query, warehouse })).products.some(({ name }) => name.toLowerCase().includes(query));
  // Without a warehouse no such filter is sent, and the sofa is listed. RUH1 delivers it, so it
  // stays.
  expect(await Promise.all([isListed(sofa), isListed(sofa, 'RUH1')])).toEqual([true, true]);
  // JED1 doesn't deliver the sofa. The shirt stays, because the filter also admits goods that are
  // not marked for this kind of delivery.
  expect(await Promise.all([isListed(sofa, 'JED1'), isListed('shirt', 'JED1')])).toEqual([false, true]);
});

test('a search may be corrected, redirect to a page, fail, or have no results', async () => {
  expect((await find({ query: ' sneeker ' })).correctedQuery).toBe('sneaker');
  expect((await find({ query: 'offers' })).redirectUrl).toBe('/offers');
  // Renaming the key leaves an answer without its product part. The redirect must still be found,
  // so it can't depend on there being a list.
  const restore = reword('"response":', '"unknown":');
  expect((await find({ query: 'offers' })).redirectUrl).toBe('/offers');
  // The searches below need the answers unchanged again.
  restore();
  await expect(find({ query: 'outage' })).rejects.toThrow();
  // Finding nothing is an error with its own message, not an empty listing.
  await expect(find({ query: 'emptiness' })).rejects.toThrow('no results');
});

test('a listing is shown even if filter values are missing in the response', async () => {
  // Only one request is hit by this fault; its answer comes with nulls in it.
  sandbox.shared.faults.push({ path: 'core/', times: 1, delay: 0, failure: 'nulls' });
  const { products, facets } = await find({ query: 'dress' });
  expect([products.length > 0, facets.length > 3]).toEqual([true, true]);
});

test.each(['"end":"*",', ''])('a period without an end is not offered (%j)', async (noEnd) => {
  const periods = async () =>
    (await find({ query: 'dress' })).facets
      .filter(({ title }) => title === 'New arrivals')
      .flatMap(({ options }) => options.map(({ title }) => title));
  // Read before the rewording, as the standard for comparison.
  const offered = await periods();
  expect(offered.length).toBeGreaterThan(1);
  // The end may be written as a number or as a text, so both spellings are replaced.
  for (const end of ['30', '"30"']) reword(`"end":${end},`, noEnd);
  // Only the periods with 30 in their title may vanish; the rest must keep their order.
  expect(await periods()).toEqual(offered.filter((title) => !title.includes('30')));
});

test('a listing is the same if numbers in the response are texts, and texts of digits numbers', async () => {
  const read = async () => {
    const response = await find({ query: 'shoes' });
    const [product] = response.products;
    const { options } = facet(response, 'percentageDiscount');
    const sizes = response.facets.find(({ key }) => key === 'size') as FilterGroup;
    return [
      response.totalHits,
      product.price,
      product.skuList,
      options.map(({ count }) => count),
      sizes.options.map(keysOf),
    ];
  };
  const expected = await read();
  const { fetch } = sandbox;
  // Swaps the types in each answer: 20 becomes "20" and "501" becomes 501. Texts such as "0",
  // "007" or "12.5" stay, because the pattern wants whole numbers that don't start with zero.
  sandbox.fetch = async (request) =>
    Response.json(
      JSON.parse(await (await fetch(request)).text(), (_, value) =>
        typeof value === 'number' ? String(value) : /^[1-9]\d*$/.test(value) ? Number(value) : value,
      ),
    );
  expect(await read()).toEqual(expected);
});

test('suggestions are texts and products', async () => {
  const { texts, products } = await getBLRSuggestions('dre');
  expect(texts[0].query).toBe('dresses');
  const [{ id, thumbnail, name }] = products;
  expect([id, thumbnail, name].every(Boolean)).toBe(true);
  // Emptying the log first makes the next line prove that a blank text sends no request at all.
  sandbox.shared.requests.length = 0;
  expect([(await getBLRSuggestions(' ')).total, sandbox.shared.requests]).toEqual([0, []]);
  reword('"dresses"', '501');
  // A number in place of a text must come out as text in both fields.
  expect((await getBLRSuggestions('dre')).texts[0]).toEqual({ query: '501', objectID: '501' });
});

test.runIf(!isHybris)('a category’s response includes its layout', async () => {
  need('categoryLook');
  const { category, imageFormat } = await find({ categoryId: 'znbeauty-makeup-lips' });
  expect([category?.is3X3, category?.flexiblePlpWidth, imageFormat]).toEqual([true, false, 'PORTRAIT']);
  // The second category has another format, which shows that the value isn't a fixed default.
  expect((await find({ categoryId: 'znhome-living-decor' })).imageFormat).toBe('SQUARE');
});

test.runIf(!isHybris)('each found product has all that is needed to open, save and buy it', async () => {
  const { products } = await find({ categoryId: 'znwomen' });
  for (const product of products) {
    const { sku, skuList, productId, imagePortrait, price, wasPrice } = product;
    // Comparing four results at once shows in a failure which of them is missing.
    expect([sku !== '', skuList.includes(sku), productId !== '', imagePortrait !== '']).toEqual([
      true,
      true,
      true,
      true,
    ]);
    // Equal prices are allowed, for products without a discount.
    expect(wasPrice).toBeGreaterThanOrEqual(price);
  }
  // Badges are optional for a single product, so one with a title anywhere in the list is enough.
  expect(products.some(({ badges }) => badges.some(({ title }) => title))).toBe(true);
});
