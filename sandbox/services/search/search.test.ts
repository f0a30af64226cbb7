/*
 * Tests the two search interfaces of the sandbox through real requests, without a network.
 * `search` speaks the index protocol and `discover` the discovery protocol; both go through `call`
 * to one sandbox made for the whole file. Some tests also reach into its `shared` world, to sell
 * out an item or fill a basket, and compare that with what the search says. Because the world is
 * shared, a test that changes stock has to reset it.
 */
import { expect, test } from 'vitest';
import { cartOfferOf } from '../../cart/cartOffers';
import { openCart } from '../../cart/carts';
import { add } from '../../cart/changes';
import { priceCart } from '../../cart/priceCart';
import { special } from '../../catalogue/catalogue';
import { specialCategory } from '../../catalogue/categories';
import { createSandbox } from '../../program';

interface Hit {
  objectID: string;
  name: { en: string };
  color: { en: string };
  price: number;
  percentageDiscount: number;
}

const PRODUCTS = 'prod_uae_zento_Product';
const access = { 'x-algolia-application-id': 'SANDBOX001', 'x-algolia-api-key': 'key' };

/**
 * `fetch` here is the sandbox's own and hides the global one, so the host in the addresses below
 * is never contacted.
 */
const { fetch, shared } = createSandbox();

const call = (path: string, init?: RequestInit) => fetch(new Request(`http://shop/svc/${path}`, init));

/**
 * Sends one query in the form of the index protocol, where all parameters travel as one encoded
 * string inside the JSON body. Strings go as they are and other values as JSON, so `hitsPerPage:
 * 500` becomes `hitsPerPage=500` and nested filter lists keep their brackets.
 */
async function search(query: object, indexName = PRODUCTS) {
  const params = Object.entries(query)
    .map(
      ([name, value]) =>
        `${name}=${encodeURIComponent(typeof value === 'string' ? value : JSON.stringify(value))}`,
    )
    .join('&');
  const body = JSON.stringify({ requests: [{ indexName, params }] });
  const answer = await call('algolia/1/indexes/*/queries', { method: 'POST', headers: access, body });
  const { results = [] } = (await answer.json()) as {
    results?: { hits: Hit[]; nbHits: number; facets: Record<string, Record<string, number>> }[];
  };
  // A refused call has no results; spreading undefined adds nothing, and the status is left for
  // the test to look at.
  return { status: answer.status, ...results[0] };
}

const is =
  (...colours: string[]) =>
  ({ color }: Hit) =>
    colours.includes(color.en);

// Each row has a title, a query and a condition that every hit must meet.
test.each<[string, object, (hit: Hit) => boolean]>([
  [
    'filters in a group are alternatives',
    { facetFilters: [['color.en:Red', 'color.en:Blue']] },
    is('Red', 'Blue'),
  ],
  ['a filter with a minus excludes its value', { facetFilters: ['color.en:-Red'] }, (hit) => !is('Red')(hit)],
  [
    'a number can be compared',
    { numericFilters: ['percentageDiscount >= 25'] },
    (hit) => hit.percentageDiscount >= 25,
  ],
  [
    'a range can be written with "to" or "TO"',
    { numericFilters: [['price:10 to 40', 'price:200 TO 300']] },
    ({ price }) => (price >= 10 && price <= 40) || (price >= 200 && price <= 300),
  ],
])('%s', async (_, query, fits) => {
  // The page must be large enough for all matches, or the count below would differ from the number
  // of hits.
  const { hits, nbHits } = await search({ ...query, hitsPerPage: 500 });
  const all = await search({ hitsPerPage: 500 });
  expect(hits.every(fits)).toBe(true);
  expect(nbHits).toBe(hits.length);
  // `every` is true for an empty list, so a minimum is needed too. The comparison with the
  // unfiltered count shows that the filter was not simply ignored.
  expect(nbHits).toBeGreaterThan(5);
  expect(nbHits).toBeLessThan(all.nbHits);
});

test('filters outside a group must all apply, and a value’s count is the number of products after choosing it', async () => {
  const { facets } = await search({ facetFilters: ['allCategories:znwomen'], facets: ['color.en'] });
  // Takes whichever colour is listed first, so the test does not depend on particular goods.
  const [[colour, count]] = Object.entries(facets['color.en']);
  const narrowed = await search({ facetFilters: ['allCategories:znwomen', `color.en:${colour}`] });
  expect(narrowed.nbHits).toBe(count);
});

test('each sort order has its own index, and words find products in both languages, even with a typing error', async () => {
  const prices = (await search({ hitsPerPage: 50 }, `${PRODUCTS}_price-low-to-high`)).hits.map(
    ({ price }) => price,
  );
  // Sorts a copy, since `sort` works in place and the list would otherwise be compared with
  // itself.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  const names = async (query: string) => (await search({ query })).hits.map(({ objectID }) => objectID);
  // "dreses" is stemmed to "drese", one letter away from "dress", and a word of five letters may
  // have one slip.
  expect(await names('dreses')).toEqual(await names('dress'));
  // The Arabic word may find more products or rank them differently, so only the first three
  // English hits must be among its own.
  expect(await names('فساتين')).toEqual(expect.arrayContaining((await names('dress')).slice(0, 3)));
  expect(await names('xqzwv')).toEqual([]);
});

test('a wrong filter, an unknown index and a missing key are refused', async () => {
  expect((await search({ numericFilters: ['price >> 3'] })).status).toBe(400);
  expect((await search({}, 'prod_uae_nobody_Product')).status).toBe(404);
  // Uses `call` directly because `search` always sends the key.
  expect((await call('algolia/1/indexes/*/queries', { method: 'POST', body: '{}' })).status).toBe(403);
});

/**
 * Sends one query with all the ids that the discovery API asks for. `query` is appended as it
 * stands, so callers must encode it themselves.
 */
async function discover(query: string) {
  const place =
    'account_id=7001&auth_key=key&domain_key=zentofashion&view_id=ae&request_type=search&search_type=keyword' +
    '&request_id=1&_br_uid_2=uid&url=http://shop&ref_url=http://shop&fl=color,sale_price&facet.version=3' +
    '&start=0&rows=200';
  const answer = await call(`bloomreach/api/v1/core/?${place}&${query}`);
  return (await answer.json()) as {
    response: { numFound: number; docs: { color: string; sale_price: number }[] };
    facet_counts: { facets: { name: string; value: { name: string }[] }[] };
    autoCorrectQuery?: string;
    keywordRedirect?: object;
  };
}

test('the discovery API applies all separate filters, alternatives in one filter, ranges, and a prefix for categories', async () => {
  // `encodeURI` leaves "&" and "=" alone, so the last line still arrives as two separate `fq`
  // parameters, while quotes and spaces are encoded.
  const [red, blue, either, both] = await Promise.all(
    [
      'fq=colors:"Red"',
      'fq=colors:"Blue"',
      'fq=colors:"Red" OR "Blue"',
      'fq=colors:"Red"&fq=colors:"Blue"',
    ].map(async (filter) => (await discover(`q=all&${encodeURI(filter)}`)).response),
  );
  // Two separate filters must both hold, and no product here has both colours.
  expect(both.numFound).toBe(0);
  expect(either.numFound).toBeGreaterThan(Math.max(red.numFound, blue.numFound));
  expect(new Set(either.docs.map(({ color }) => color))).toEqual(new Set(['Red', 'Blue']));

  const range = await discover(`q=all&${encodeURI('fq=sale_price:[10 TO 40]&sort=low_sale_price+desc')}`);
  // The dearest product comes first, so if it costs at most 40, the others do too.
  expect(range.response.docs[0].sale_price).toBeLessThanOrEqual(40);
  // The "#" has to be encoded, or it would start the fragment of the address and the rest would
  // never reach the service.
  const below = await discover(`q=all&f.categoryFacetValue.facet.prefix=${encodeURIComponent('02#znwomen')}`);
  const [{ value }] = below.facet_counts.facets;
  // Names have the form "02#znwomen-shoes"; the part after the first "#" is the category's code.
  expect(value.map(({ name }) => name.split('#')[1]).sort()).toEqual([
    'znwomen-accessories',
    'znwomen-clothing',
    'znwomen-shoes',
  ]);
});

test('the discovery API still lists the other values of a filtered facet, and refuses calls without their ids and key', async () => {
  const coloursWith = async (filter: string) => {
    const { facet_counts } = await discover(`q=all&${encodeURI(filter)}`);
    return facet_counts.facets.find(({ name }) => name === 'colors')?.value.map(({ name }) => name);
  };
  // Choosing red must not shrink the list of colours, or a shopper could not add a second one.
  expect(await coloursWith('fq=colors:"Red"')).toEqual(await coloursWith(''));
  // With the key but without the other ids the call is malformed (400); without the key it is
  // unauthorised (401).
  expect((await call('bloomreach/api/v1/core/?account_id=7001&auth_key=key&q=all')).status).toBe(400);
  expect((await call('bloomreach/api/v1/core/?account_id=7001&q=all')).status).toBe(401);
});

test('the discovery API corrects typing errors, and redirects some words to a page', async () => {
  // One letter differs, which is what a word of seven letters may have.
  expect((await discover('q=sneeker')).autoCorrectQuery).toBe('sneaker');
  expect((await discover('q=offers')).keywordRedirect).toMatchObject({ 'redirected url': '/offers' });
});

test('the special categories have exactly the number of products that they are named after', async () => {
  const lengths = {
    empty: 0,
    three: 3,
    five: 5,
    six: 6,
    eight: 8,
    nine: 9,
    thirteen: 13,
    twenty: 20,
    twentyOne: 21,
    twentyEight: 28,
    forty: 40,
    sixtyFive: 65,
  } as const;
  for (const [name, length] of Object.entries(lengths)) {
    const category = specialCategory[name as keyof typeof lengths];
    // Only goods in stock count, so a sold-out product in one of these categories does not add to
    // its number.
    const { nbHits } = await search({ facetFilters: ['inStock:1', `allCategories:${category}`] });
    // The name is the message of the assertion, so a failure tells which category is wrong.
    expect(nbHits, name).toBe(length);
  }
});

test('a product that was sold out is out of stock in the search too, until the world is reset', async () => {
  const { standard } = special;
  const filter = [`objectID:${standard.colours[0].id}`];
  // Asks again each time, because the answer must follow the state of the world. The id and the
  // stock filter are separate, so both must hold.
  const isThere = async () => (await search({ facetFilters: [filter, 'inStock:1'] })).nbHits;
  expect(await isThere()).toBe(1);
  shared.press('stock', standard.colours[0].skus[0].sku, 'sell out');
  expect(await isThere()).toBe(0);
  // Gives the stock back to the tests that follow as well.
  shared.reset();
  expect(await isThere()).toBe(1);
});

test('colours that a filter names by id are all found, even those of one product', async () => {
  const colourIds = special.fourColours.colours.slice(0, 2).map(({ id }) => id);
  const { hits } = await search({ facetFilters: [colourIds.map((id) => `objectID:${id}`)] });
  // Both lists are sorted because the order of the hits does not matter here.
  expect(hits.map(({ objectID }) => objectID).sort()).toEqual(colourIds.sort());
});

test('a filter by the name of a basket’s offer finds more products for it', async () => {
  const { title } = cartOfferOf(special.international)!;
  const { nbHits } = await search({ facetFilters: [[`allPromotions.en:${title.en}`], 'inStock:1'] });
  // More than one, since the product itself may already be among the hits.
  expect(nbHits).toBeGreaterThan(1);
});

test('the category of 5000 products is found only by its own code, and its products can be bought', async () => {
  const facetFilters = [`allCategories:${specialCategory.fiveThousand}`];
  // Pages count from 0, so page 1000 with three hits each starts at hit 3000, far into the list
  // but still within the 5000.
  const { nbHits, hits } = await search({ facetFilters, hitsPerPage: 3, page: 1000 });
  expect(nbHits).toBe(5000);
  expect((await search({ facetFilters: [`objectID:${hits[0].objectID}`] })).nbHits).toBe(1);
  // A search without filters stays well below 5000, which shows that this category is kept out of
  // ordinary results.
  expect((await search({})).nbHits).toBeLessThan(1500);
  const cart = openCart(shared, 'ae');
  add(shared, cart, { code: hits[0].objectID, quantity: 1 });
  // The basket must know the product by the same code and charge the same price as the search
  // shows.
  expect(priceCart(cart).goods).toBe(hits[0].price);
});
