/*
 * Turns a listing's criteria or a shopper's typed text into a Bloomreach request, and the answer
 * into the app's shared search models. For a listing, separateCategory first settles which
 * category is asked for and which is shown; the first shapes the query and address, the second the
 * facets, the name and the display settings. Documents of both kinds pass through hitOfDocument
 * before a product reader takes them. Without Bloomreach settings a listing throws, whereas
 * suggestions come back empty.
 */
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { readModel } from '@/models/model';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { withExtra } from '@/utils/withExtra';
import { AlgoliaCategoryResponse } from '../../models/AlgoliaCategoryResponse';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { SearchResponse } from '../../models/SearchResponse';
import { noSuggestions, type Suggestions } from '../../models/Suggestions';
import { displayCurrency } from '../displayCurrency';
import { isCategoryFacet } from '../facetRules';
import { readSearchProduct, readSuggestedProduct } from '../hits/hitReader';
import { toText } from '../hits/readers';
import type { BloomreachAnswer, BloomreachSuggestions, CategoryInfo } from './BloomreachAnswer';
import { getSearchUrl, getSuggestionUrl } from './BloomreachRequestHelper';
import { isDynamicCategory } from './dynamicCategory';
import { CATEGORY } from './filterUrl';
import { loadCategoryInfo } from './loadCategoryInfo';
import { hitOfDocument } from './readDocuments';
import { getFiltersFromResponse } from './readFacets';

const PAGE_SIZE = 20;
const EVERYTHING = '*';

/** A chosen category replaces the listing's own. Only in a category made by rules is it a filter. */
function separateCategory({ categoryId = '', facets = [] }: SearchCriteria) {
  // Category facets leave the filters even when several are active; the first one found counts as
  // the choice.
  const filters = facets.filter(({ key }) => !isCategoryFacet(key));
  const chosenCategory = facets.find(({ key }) => isCategoryFacet(key))?.value;
  if (!chosenCategory) return { category: categoryId, shownCategory: categoryId, filters };
  // With "women" open and "women-shoes" chosen, both categories become "women-shoes" and no
  // category filter is sent.
  if (!isDynamicCategory(categoryId))
    return { category: chosenCategory, shownCategory: chosenCategory, filters };
  // A category made by rules stays the one asked for, or its rules would no longer limit the
  // products. The choice becomes the one filter under CATEGORY, as others with that key are
  // dropped.
  const categoryFilter: ActiveFacet = { key: CATEGORY, value: chosenCategory };
  return {
    category: categoryId,
    shownCategory: chosenCategory,
    filters: [...filters.filter(({ key }) => key !== CATEGORY), categoryFilter],
  };
}

function getQueryOrDefault(query = '', category = ''): string {
  // "*" gives the shop's default term even within a category, a blank query only without one. A
  // blank query with a category stays empty, and " shoes " becomes "shoes".
  const words = query.trim();
  return words === EVERYTHING || (!words && !category) ? ConfigHelper.getDefaultSearchTermBLR() : words;
}

function imageFormatOf(category: string, { imageFormat }: CategoryInfo): string | undefined {
  // Once the portrait setting is on, the category's own format no longer counts.
  if (!ConfigHelper.isPortraitImageLayoutPLPEnabled()) return imageFormat;
  // Square needs both settings and a matching prefix. Case doesn't matter: the prefix "Home"
  // matches "home-decor".
  const isSquare =
    ConfigHelper.isConceptZento() &&
    ConfigHelper.isSquareImageLayoutPLPEnabledZq() &&
    ConfigHelper.categoryPrefixesForSquareImage().some((prefix) =>
      category.toLowerCase().startsWith(prefix.toLowerCase()),
    );
  return isSquare ? 'SQUARE' : 'PORTRAIT';
}

/** The engine's name for the category is newer than the catalogue's. */
function categoryOf(code: string, { category_map = {} }: BloomreachAnswer, info: CategoryInfo = {}) {
  // An empty name counts as missing, so the next source is tried. The name is stored under the
  // current language alone.
  return readModel(AlgoliaCategoryResponse, {
    name: { [ConfigHelper.getLanguage()]: category_map[code] || info.name || '' },
    imageFormat: imageFormatOf(code, info),
    flexiblePlpWidth: info.flexiblePlpWidth,
    is3X3: info.is3X3,
  });
}

/** A page of a listing in the form that both engines share. */
async function getBLRSearchResults(criteria: SearchCriteria): Promise<SearchResponse> {
  const settings = ConfigHelper.bloomreachConfig();
  if (!settings) throw new Error('This shop does not search with Bloomreach');
  // Pages count from zero and the engine's start counts products: page 2 with 20 per page starts
  // at 40.
  const { page = 0, pageSize = PAGE_SIZE, query, isSSEActive, warehouse } = criteria;
  const { category, shownCategory, filters } = separateCategory(criteria);
  const address = await getSearchUrl(settings, {
    query: getQueryOrDefault(query, category),
    rows: pageSize,
    start: page * pageSize,
    category,
    filters,
    isSSEActive,
    warehouse,
  });
  // The timing covers the product call alone. Settings belong to the shown category, and a search
  // without one doesn't ask for them.
  const [answer, info] = await withExtra(
    timed(PerfAPIBreakPoints.API_BLOOMREACH_PRODUCT_CALL, () =>
      outsideClient(ConfigHelper.bloomreachSearchBaseUrl()).get<BloomreachAnswer>(address, undefined, {
        apiName: 'bloomreachSearch',
      }),
    ),
    shownCategory ? loadCategoryInfo(shownCategory) : undefined,
  );
  // An answer with a redirect may lack a response. It then passes as a listing with no products
  // and a total of 0, so that the caller still gets the address.
  const redirectUrl = answer.keywordRedirect?.['redirected url'] ?? '';
  if (!answer.response && !redirectUrl) throw new Error('The search gave no results');
  const { docs = [], numFound = 0 } = answer.response ?? {};
  return new SearchResponse({
    products: docs.map((doc) => readSearchProduct(hitOfDocument(doc), displayCurrency())),
    facets: getFiltersFromResponse(answer, shownCategory),
    totalHits: numFound,
    category: categoryOf(shownCategory, answer, info),
    redirectUrl,
    correctedQuery: answer.autoCorrectQuery,
  });
}

/** Texts and products for the typed text. */
async function getBLRSuggestions(typed: string): Promise<Suggestions> {
  const settings = ConfigHelper.bloomreachConfig();
  const query = typed.trim();
  // Blank text ends here, before any request is made.
  if (!settings || !query) return noSuggestions;
  const address = await getSuggestionUrl(settings, query);
  const { suggestionGroups = [] } = await outsideClient(
    ConfigHelper.bloomreachSuggestionBaseUrl(),
  ).get<BloomreachSuggestions>(address, undefined, { apiName: 'bloomreachSuggestions' });
  // Suggestions are read from the first group; with no groups both lists are empty.
  const { querySuggestions = [], searchSuggestions = [] } = suggestionGroups[0] ?? {};
  const products = searchSuggestions.map((document) => readSuggestedProduct(hitOfDocument(document), ''));
  const texts = querySuggestions.map(({ query: text, displayText }) => ({
    query: toText(displayText) || toText(text),
    objectID: toText(text),
  }));
  // The total counts products, not texts: 5 texts and 3 products give 3.
  return { ...noSuggestions, texts, products, total: products.length };
}

/** The shop's other search engine. */
export const BloomreachSearchService = { getBLRSearchResults, getBLRSuggestions };
