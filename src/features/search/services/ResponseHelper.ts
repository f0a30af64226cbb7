/*
 * Converts raw answers of the search index into listings, suggestions, categories and rails, and
 * sends nothing itself. Language and currency come in as arguments and are handed on to the
 * readers of hits and facets. Listings and category lists pass through resultsOf, which throws if
 * there is no result at all. Suggestions and rails instead turn missing parts into empty lists.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import type { AlgoliaCategoryResponse } from '../models/AlgoliaCategoryResponse';
import { AlgoliaError } from '../models/AlgoliaError';
import type { AlgoliaAnswer, AlgoliaResult, Hit } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import { SearchResponse } from '../models/SearchResponse';
import type { ProductCategory, Suggestions } from '../models/Suggestions';
import { categoryFacetKey, TOP_LEVEL } from './facetRules';
import { extractCategoryFacets } from './facets/allowedFacets';
import { createCategoryFilter, extractTopCategories } from './facets/categoryFilter';
import { extractFacets, mergeSearchFacets } from './facets/extractFacets';
import { addNewArrivalsFilter } from './facets/newArrivalsFilter';
import { groupSizes } from './facets/sizeGroup';
import { readRailProduct, readSearchProduct, readSuggestedProduct } from './hits/hitReader';

const SUGGESTED_CATEGORIES = 5;

/**
 * Missing and empty results both throw, with the answer attached to the error. One result without
 * hits is enough to pass: it means that nothing was found, not that the search failed.
 */
const resultsOf = (answer: AlgoliaAnswer): AlgoliaResult[] => {
  const { results = [] } = answer;
  if (results.length === 0) throw new AlgoliaError(I18nService.t('common:genericError'), answer);
  return results;
};

/**
 * Only undefined and null become empty; 0 stays "0", which a test for truthiness would lose.
 */
const textOf = (value: unknown): string => (value === undefined || value === null ? '' : String(value));

function transformSearchResults(
  answer: AlgoliaAnswer,
  language: string,
  currency: string,
  criteria: SearchCriteria,
  category?: AlgoliaCategoryResponse | null,
): SearchResponse {
  // Products, total and query id come from the first result alone. Any further results matter only
  // to mergeSearchFacets, which gets the whole answer.
  const [first] = resultsOf(answer);
  // In the Hybris root, a category's own facets also need the setting; elsewhere the category is
  // enough.
  const hasOwnFacets = Boolean(category) && (!isHybris || ConfigHelper.shouldUseCategoryFacets());
  const categoryFacets = hasOwnFacets ? extractCategoryFacets(category, language, criteria) : [];
  const filters = extractFacets(first, categoryFacets, language, criteria);
  // The facets are built from the inside out: merged, extended by new arrivals, and only then
  // grouped by size, so groupSizes sees the complete list.
  return new SearchResponse({
    products: (first.hits ?? []).map((hit) => readSearchProduct(hit, language, currency)),
    facets: groupSizes(
      addNewArrivalsFilter(mergeSearchFacets(filters, answer, categoryFacets, language, criteria), criteria),
    ),
    totalHits: first.nbHits ?? 0,
    language,
    category,
    queryId: first.queryID,
    userData: first.userData,
  });
}

/**
 * Both answers may be undefined: the defaults then lead to empty lists and a total of 0.
 */
function transformSuggestions(
  { hits: texts = [] }: AlgoliaResult = {},
  { hits = [], nbHits = 0, queryID = '', userData = [], facets }: AlgoliaResult = {},
  language: string,
): Suggestions {
  const categories = facets?.[categoryFacetKey(language)] ?? {};
  return {
    texts: texts.map(({ query, objectID }) => ({ query: textOf(query), objectID: textOf(objectID) })),
    categories: extractTopCategories(categories, TOP_LEVEL, SUGGESTED_CATEGORIES),
    products: hits.map((hit) => readSuggestedProduct(hit, language, queryID)),
    total: nbHits,
    userData,
    queryId: queryID,
  };
}

function transformSubCategoryInfoResults(answer: AlgoliaAnswer, language: string): ProductCategory[] {
  const [{ facets }] = resultsOf(answer);
  // The empty criteria mean that no category counts as chosen.
  const { options } = createCategoryFilter(facets, language, {});
  return options.map(({ key, displayTitle, count }) => ({ id: String(key), title: displayTitle, count }));
}

/** Turns the answers of the search index into the app's models. */
export const ResponseHelper = {
  transformSearchResults,
  transformSuggestions,
  transformSubCategoryInfoResults,
  // Unlike a listing, this takes the hits of all results, yet still throws if there are none.
  transformSearchResultsForModular: (answer: AlgoliaAnswer, language: string, currency: string) => ({
    products: resultsOf(answer).flatMap(({ hits = [] }): SearchProduct[] =>
      hits.map((hit) => readSearchProduct(hit, language, currency)),
    ),
  }),
  // Joins all rails into one list. Missing results give an empty list, so a failed rail raises no
  // error here.
  transformProductRailsResults: (
    { results = [] }: AlgoliaAnswer,
    language: string,
    currency: string,
  ): Hit[] => results.flatMap(({ hits = [] }) => hits.map((hit) => readRailProduct(hit, language, currency))),
  /** Each rail gets the products of the query with the same index. */
  transformProductRailsResultsList: <Rail extends object>(
    answer: AlgoliaAnswer,
    language: string,
    currency: string,
    rails: Rail[],
  ): (Rail & { products: Hit[] })[] =>
    rails.map((rail, at) => ({
      ...rail,
      products: (answer.results?.[at]?.hits ?? []).map((hit) => readRailProduct(hit, language, currency)),
    })),
  /** Converts a failure of a service. */
  handleError: (failure: unknown): Error =>
    failure instanceof Error ? failure : new AlgoliaError(I18nService.t('common:genericError'), failure),
};
