/*
 * Answers Bloomreach's discovery and suggestion calls from the sandbox's own search engine, and
 * records its pixel and ad calls. A discovery call is checked for its parameters, its catalogue
 * and view are turned into shop, country and language, and its filters become conditions for the
 * engine. The hits are then cut to a page and written as documents, with facets counted from
 * further searches if the caller asks for the newer form. Bad input anywhere on this path is
 * thrown as BadFilter and answered with 400.
 */
import type { Context } from 'hono';
import { catalogue } from '../catalogue/catalogue';
import { type ConceptCode, type CountryCode, countryCodes, isConceptCode } from '../catalogue/concepts';
import type { Language } from '../catalogue/types';
import { takeKitCall } from '../kits/kitCalls';
import { inSecondForm } from '../secondForms';
import { off, type SandboxEnv, service } from '../service';
import { keep } from '../world';
import { mapperAnswer, shelvesIn } from './search/bloomreachMapper';
import { BadFilter } from './search/conditions';
import { documentOf } from './search/discoveryDocument';
import { discoveryFacets, fieldCondition, filteredAttributes } from './search/discoveryFacets';
import { type Order, search } from './search/engine';
import { readExpression } from './search/expression';
import { picturesOf } from './search/pictureAddress';
import { delayOf, redirectOf, trialWords } from './search/rules';
import { suggest } from './search/suggestions';

const ACCOUNT = '7001';

interface Shop {
  shop: ConceptCode;
  country: CountryCode;
  language: Language;
}

/** "zentofashion_ar" and the view "ae" tell the shop; a view may follow the catalogue behind a colon. */
function shopOf(catalogueName = '', view = ''): Shop {
  // Removes both parts wherever they stand: "zentofashion_ar" becomes "zento", and the ending is
  // read again below for the language.
  const shop = catalogueName.replace(/fashion|_ar$/g, '');
  // Finding the code in the list, instead of just using the view, gives it the type CountryCode
  // and refuses unknown countries.
  const country = countryCodes.find((code) => code === view);
  if (!isConceptCode(shop) || !country) throw new BadFilter(`Unknown catalogue ${catalogueName}:${view}`);
  return { shop, country, language: catalogueName.endsWith('_ar') ? 'ar' : 'en' };
}

/**
 * The sort parameter is compared by its beginning, so further sort fields may follow. If none
 * fits, the engine gets no order.
 */
const orders: [start: string, order: Order][] = [
  ['best', 'best-seller'],
  ['createDate desc', 'new-arrivals'],
  ['percentageDiscount desc', 'discount'],
  ['low_sale_price asc', 'price-low-to-high'],
  ['low_sale_price desc', 'price-high-to-low'],
];

/** Parameters that the discovery API demands. */
const required = [
  '_br_uid_2',
  'domain_key',
  'fl',
  'q',
  'ref_url',
  'request_id',
  'request_type',
  'rows',
  'search_type',
  'start',
  'url',
];

const MOST_ROWS = 200;

function checked(c: Context<SandboxEnv>) {
  // A parameter that is present but empty passes, so an empty q is allowed here.
  const missing = required.find((name) => c.req.query(name) === undefined);
  if (missing) throw new BadFilter(`Missing required parameter: ${missing}`);
  const [start, rows] = [Number(c.req.query('start')), Number(c.req.query('rows'))];
  // Written as a negated condition so that text is refused too: "abc" becomes NaN, for which every
  // comparison is false.
  if (!(start >= 0 && rows >= 0 && rows <= MOST_ROWS)) throw new BadFilter('Bad value for start or rows');
  const kind = c.req.query('search_type');
  if (c.req.query('request_type') !== 'search' || !['keyword', 'category'].includes(kind ?? ''))
    throw new BadFilter('Bad value for request_type or search_type');
  return { start, rows, isCategory: kind === 'category', text: c.req.query('q') ?? '' };
}

async function find(c: Context<SandboxEnv>) {
  const { start, rows, isCategory, text } = checked(c);
  // What remains in place is the shop and the country, which go to the engine as they are.
  const { language, ...place } = shopOf(c.req.query('domain_key'), c.req.query('view_id'));
  // The delay comes before the other test words and before the search, so it holds up the whole
  // answer.
  if (delayOf(text)) await new Promise((resolve) => setTimeout(resolve, delayOf(text)));
  if (text === trialWords.fails) return c.json({ error: 'Internal error' }, 500);
  if (text === trialWords.empty) return c.json({});

  // Both parameters may be repeated, and all their filters have to hold together. Empty ones are
  // dropped before they reach the expression reader.
  const filters = [...(c.req.queries('fq') ?? []), ...(c.req.queries('efq') ?? [])].filter(Boolean);
  const sort = c.req.query('sort') ?? '';
  // For a category call, q names shelves instead of words to search for. They become a condition,
  // and the search text stays empty.
  const shelf = isCategory ? shelvesIn(text) : '';
  // A function, because the facets below repeat the search with fewer filters. Products that are
  // not in stock are left out every time.
  const searchWith = (usedFilters: string[]) =>
    search({
      ...place,
      world: c.var.world,
      written: [shelf, ...usedFilters].join(' '),
      text: isCategory || text === 'all' ? '' : text,
      order: orders.find(([begin]) => sort.startsWith(begin))?.[1],
      conditions: [
        ({ facets }) => facets.inStock[0] === '1',
        ...(isCategory ? [fieldCondition('category')(shelf)] : []),
        ...usedFilters.map((filter) => readExpression(filter, fieldCondition)),
      ],
    });
  const results = searchWith(filters);
  // The fields must be named, but the list may be empty; documentOf then gets undefined instead of
  // an empty list.
  const fields = c.req.query('fl')?.split(',').filter(Boolean);
  const address = picturesOf(c.req.url);
  const redirect = isCategory ? undefined : redirectOf(text);
  // A correction is reported only for typed words. Text with characters outside ASCII, such as
  // Arabic, counts as already written correctly.
  const isCorrected = !isCategory && text !== 'all' && !isWritten(text, results.corrected);
  // The older form knows no common list of facets.
  const isListed = Number(c.req.query('facet.version')) === 3;
  // Called only for the listed form, which spares the older form the extra searches.
  const facets = () =>
    discoveryFacets(results.matches, {
      isSecondForm: inSecondForm(c.var.world),
      language,
      prefix: c.req.query('f.categoryFacetValue.facet.prefix') ?? '',
      ranges: c.req.queries('facet.range') ?? [],
      stats: c.req.queries('stats.field') ?? [],
      filtered: filters.flatMap(filteredAttributes),
      // Searches again without the filters on the given attributes, so that a facet can still
      // count the values that were not chosen. With filters on colour and size, leaving out colour
      // keeps only the one on size.
      without: (attributes) =>
        searchWith(
          filters.filter((filter) => !filteredAttributes(filter).some((one) => attributes.includes(one))),
        ).matches,
    });
  // numFound counts all hits, while docs has one page: start 40 and rows 20 give the 41st to the
  // 60th hit. A start beyond the end gives an empty page. Correction and redirect are left out
  // entirely when there is none.
  return c.json({
    response: {
      numFound: results.hits.length,
      docs: results.hits
        .slice(start, start + rows)
        .map((entry) => documentOf(entry, language, address, fields?.length ? fields : undefined)),
    },
    facet_counts: isListed ? { facets: facets() } : { facet_fields: {}, facet_ranges: {} },
    category_map: Object.fromEntries(
      [...catalogue().categories.values()]
        .filter(({ concept }) => concept === place.shop)
        .map(({ code, name }) => [code, name[language]]),
    ),
    ...(isCorrected && results.hits.length > 0 && { autoCorrectQuery: results.corrected }),
    ...(redirect && { keywordRedirect: { 'original query': text, 'redirected url': redirect } }),
  });
}

/** Tells whether a text already has the corrected word, apart from endings. */
const isWritten = (text: string, understood: string): boolean =>
  understood.split(' ').every((word) => text.toLowerCase().includes(word)) || /[^\p{ASCII}]/u.test(text);

function suggestions(c: Context<SandboxEnv>) {
  // Catalogue and view come in one parameter here, as in "zentofashion_ar:ae", while discovery
  // calls send them as two.
  const [name, view] = (c.req.query('catalog_views') ?? '').split(':');
  const { language, ...place } = shopOf(name, view);
  const q = c.req.query('q') ?? '';
  const address = picturesOf(c.req.url);
  const { hits } = search({
    ...place,
    world: c.var.world,
    text: q,
    conditions: [({ facets }) => facets.inStock[0] === '1'],
  });
  // An empty or blank text still gets query suggestions, but no products.
  return c.json({
    suggestionGroups: [
      {
        querySuggestions: suggest(place.shop, place.country, language, q)
          .slice(0, 8)
          .map(({ query }) => ({ query, displayText: query })),
        searchSuggestions: q.trim()
          ? hits.slice(0, 6).map((entry) => documentOf(entry, language, address))
          : [],
      },
    ],
  });
}

/** The discovery API, its suggestions, and the mapper to the other index's form. */
export const bloomreach = service(
  'bloomreach',
  'Search: Bloomreach',
  [off('sponsored', 'Sponsored products first')],
  (app) => {
    // Other errors are thrown on, so that a mistake in the sandbox doesn't look like a bad
    // request.
    app.onError((error, c) => {
      if (!(error instanceof BadFilter)) throw error;
      return c.json({ error: error.message }, 400);
    });
    app.use('/api/*', async (c, next) => {
      // Suggestion calls need only the account, all other calls below /api/ a key as well. Mapper,
      // pixel and ads lie outside that path and skip this check.
      const isKnown = c.req.query('account_id') === ACCOUNT && Boolean(c.req.query('auth_key'));
      const isSuggest = c.req.path.includes('/suggest');
      return isKnown || (isSuggest && c.req.query('account_id') === ACCOUNT)
        ? next()
        : c.json({ error: 'Unauthorized' }, 401);
    });
    app.get('/api/v1/core/', find);
    app.get('/api/v2/suggest/', suggestions);
    app.post('/mapper', mapperAnswer);

    app.get('/pix.gif', (c) => {
      // The pixel carries its facts in the address, so the query is all there is to record.
      takeKitCall(c.var.world, { at: Date.now(), kit: 'Pixel', operation: 'hit', facts: [c.req.query()] });
      return c.body('GIF89a', 200, { 'Content-Type': 'image/gif' });
    });
    app.post('/ads/impression', (c) => {
      keep(c.var.world.events, { at: Date.now(), kind: 'bloomreach ads', payload: c.req.query() });
      return c.body(null, 204);
    });
    // A purchase comes with a JSON body, unlike an impression, whose data is in the query.
    app.post('/ads/purchase', async (c) => {
      keep(c.var.world.events, { at: Date.now(), kind: 'bloomreach ads', payload: await c.req.json() });
      return c.body(null, 204);
    });
  },
);
