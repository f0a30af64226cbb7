import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { isHybris } from '@/root';
import type { AlgoliaCategoryResponse } from '../models/AlgoliaCategoryResponse';
import { AlgoliaError } from '../models/AlgoliaError';
import type { AlgoliaAnswer, AlgoliaResult, Hit } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import { AlgoliaABTestData, ModularAlgoliaResponse, SearchResponse } from '../models/SearchResponse';
import { QuerySuggestion, QuerySuggestionsResponse, SuggestionsResponse } from '../models/Suggestions';
import { categoryFacetKey, TOP_LEVEL } from './facetRules';
import { CategoryResponseHelper } from './facets/allowedFacets';
import { createCategoryFilter, extractTopCategories } from './facets/categoryFilter';
import { extractFacets, mergeSearchFacets } from './facets/extractFacets';
import { getNewArrivalsFilter } from './facets/newArrivalsFilter';
import { transformSizeFilters } from './facets/sizeGroup';
import { railProduct, searchProduct, suggestedProduct } from './hits/hitReader';

const SUGGESTED_CATEGORIES = 5;

const firstOf = (answer: AlgoliaAnswer): AlgoliaResult => {
  const { results = [] } = answer;
  if (results.length === 0) throw new AlgoliaError(I18nService.t('common:genericError'), answer);
  return results[0];
};

const textOf = (value: unknown): string => (value === undefined || value === null ? '' : String(value));

const extractABTestData = ({ abTestVariantID, indexUsed }: AlgoliaResult): AlgoliaABTestData =>
  ObjectMapper.deserialize(AlgoliaABTestData, {
    abTestVariantID: textOf(abTestVariantID),
    indexUsed: textOf(indexUsed),
  });

function transformSearchResults(
  answer: AlgoliaAnswer,
  language: string,
  currency: string,
  criteria: SearchCriteria,
  category?: AlgoliaCategoryResponse | null,
): SearchResponse {
  const first = firstOf(answer);
  const hasOwnFacets = Boolean(category) && (!isHybris || ConfigHelper.shouldUseCatgeoryFacets());
  const categoryFacets = hasOwnFacets
    ? CategoryResponseHelper.extractCategoryFacets(category, language, criteria)
    : [];
  const filters = extractFacets(first, categoryFacets, language, criteria);
  return new SearchResponse({
    products: (first.hits ?? []).map((hit) => searchProduct(hit, language, currency)),
    facets: transformSizeFilters(
      getNewArrivalsFilter(mergeSearchFacets(filters, answer, categoryFacets, language, criteria), criteria),
    ),
    totalHits: first.nbHits ?? 0,
    language,
    category,
    queryId: first.queryID,
    abTestData: extractABTestData(first),
    userData: first.userData,
  });
}

function transformSuggestions(result: AlgoliaResult | undefined, language: string): SuggestionsResponse {
  if (!result) return new SuggestionsResponse();
  const { hits = [], nbHits = 0, queryID = '', userData = [], facets } = result;
  return new SuggestionsResponse(
    extractTopCategories(facets?.[categoryFacetKey(language)] ?? {}, TOP_LEVEL, SUGGESTED_CATEGORIES),
    hits.map((hit) => suggestedProduct(hit, language, queryID)),
    nbHits,
    userData,
    queryID,
  );
}

const transformQuerySuggestions = ({ hits = [], nbHits = 0 }: AlgoliaResult): QuerySuggestionsResponse =>
  new QuerySuggestionsResponse(
    hits.map(
      ({ popularity, query, objectID, _highlightResult }) =>
        new QuerySuggestion(Number(popularity ?? 0), textOf(query), textOf(objectID), _highlightResult),
    ),
    nbHits,
  );

/** The categories below the one in question, with their products counted. */
export interface SubCategoryInformation {
  categories: { id: string; title: string; count: number }[];
  totalHits: number;
}

function transformSubCategoryInfoResults(
  answer: AlgoliaAnswer,
  language: string,
  criteria: SearchCriteria,
): SubCategoryInformation {
  const { facets, nbHits = 0 } = firstOf(answer);
  const { options } = createCategoryFilter(facets, language, criteria);
  return {
    categories: options.map(({ key, displayTitle, count }) => ({
      id: String(key),
      title: displayTitle,
      count,
    })),
    totalHits: nbHits,
  };
}

/** All hits of a list of answers, in their order. */
const allHits = ({ results = [] }: AlgoliaAnswer): Hit[] => results.flatMap(({ hits = [] }) => hits);

/** Turns the answers of the search index into the app's models. */
export const ResponseHelper = {
  transformSearchResults,
  transformSuggestions,
  transformQuerySuggestions,
  transformSubCategoryInfoResults,
  transformSearchResultsForModular: (answer: AlgoliaAnswer, language: string, currency: string) =>
    new ModularAlgoliaResponse(
      allHits(answer).map((hit) => searchProduct(hit, language, currency)),
      firstOf(answer).nbHits ?? 0,
      language,
    ),
  transformProductRailsResults: (answer: AlgoliaAnswer, language: string, currency: string): Hit[] =>
    allHits(answer).map((hit) => railProduct(hit, language, currency)),
  /** Each rail gets the products of the query at its place. */
  transformProductRailsResultsList: <Rail extends object>(
    answer: AlgoliaAnswer,
    language: string,
    currency: string,
    rails: Rail[],
  ): (Rail & { products: Hit[] })[] =>
    rails.map((rail, at) => ({
      ...rail,
      products: (answer.results?.[at]?.hits ?? []).map((hit) => railProduct(hit, language, currency)),
    })),
  /** Converts a failure of a service. */
  handleError: (failure: unknown): Error =>
    failure instanceof Error ? failure : new AlgoliaError(I18nService.t('common:genericError'), failure),
};
