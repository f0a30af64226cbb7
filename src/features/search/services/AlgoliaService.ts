import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { FilterKeys } from '@/models/FilterKeys';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { cachedRequest } from '@/utils/cachedRequest';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { AlgoliaCategoryResponse } from '../models/AlgoliaCategoryResponse';
import type { AlgoliaQuery, Hit } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import type { SearchResponse } from '../models/SearchResponse';
import { noSuggestions, type ProductCategory, type Suggestions } from '../models/Suggestions';
import { AlgoliaClient, AlgoliaFavouriteClient } from './AlgoliaClient';
import { isCategoryFacet } from './facetRules';
import { ProductListInfoClient, usesProductLookup } from './ProductListInfoClient';
import { createPageHeader } from './pageHeader';
import { type ModularSearchRequest, RequestHelper } from './RequestHelper';
import { ResponseHelper } from './ResponseHelper';
import { resolveInTime } from './resolveInTime';
import { displayCurrency, searchLanguage } from './searchLanguage';
import { usesMapper } from './usesMapper';

/** Without criteria, the call belongs to no page of the web shop. */
const callOptions = (criteria?: SearchCriteria) => ({
  order: criteria?.order,
  queryFcc: criteria?.queryFcc,
  header: usesMapper(criteria) ? createPageHeader(criteria) : undefined,
});

/** Fails with an error that screens can show. */
async function runSearch<Result>(run: () => Promise<Result>): Promise<Result> {
  try {
    return await run();
  } catch (failure) {
    throw ResponseHelper.handleError(failure);
  }
}

/** Measures a search in the Broadleaf root. */
const measureSearch = <Result>(name: string, run: () => Promise<Result>): Promise<Result> =>
  isHybris ? run() : timed(name, run);

/** A chosen sort order or category isn't sent as a filter: both have fields of their own in a request. */
function separateOrderAndCategory(criteria: SearchCriteria): SearchCriteria {
  const { facets = [] } = criteria;
  const order = facets.find(({ key }) => key === FilterKeys.Sort);
  const category = facets.find(({ key }) => isCategoryFacet(key));
  return {
    ...criteria,
    facets: facets.filter(({ key }) => key !== FilterKeys.Sort && !isCategoryFacet(key)),
    order: order?.value ?? criteria.order,
    categoryId: category?.value ?? criteria.categoryId,
  };
}

const lastSegment = (url: string): string => url.split(/[?#]/)[0].split('/').filter(Boolean).pop() ?? '';

/** Categories made by the engine's rules are searched by name, within the category that they narrow. */
function narrowDynamicCategory(criteria: SearchCriteria): SearchCriteria {
  const { fromUrl, categoryId, facets = [] } = criteria;
  const prefix = ConfigHelper.dynamicCategoryPrefixBr();
  if (!fromUrl || !categoryId || !prefix) return criteria;
  if (!ConfigHelper.shouldHandleBRDynamicCategoryVisualNavigation()) return criteria;
  const segment = lastSegment(fromUrl);
  if (!segment.includes(prefix) || segment === categoryId) return criteria;
  const categoryFilter: ActiveFacet = { key: FilterKeys.AllCategories, value: categoryId };
  return { ...criteria, categoryId: segment, facets: [...facets, categoryFilter] };
}

function prepareForMapper(criteria: SearchCriteria): SearchCriteria {
  const mapped = narrowDynamicCategory(criteria);
  if (!mapped.query) return mapped;
  return { ...mapped, facets: mapped.facets?.filter(({ key }) => key !== FilterKeys.AllCategories) };
}

/** A category's name, look and filters. Each page and each count of its listing needs them. */
const loadCategory = cachedRequest(async (code) => {
  const record = await measureSearch(PerfAPIBreakPoints.API_ALGOLIA_CATEGORY_CALL, () =>
    AlgoliaClient.getCategory(code),
  );
  return ObjectMapper.deserialize(AlgoliaCategoryResponse, record);
});

/** A page of a listing with its filters and its category's data. */
const getSearchResults = (request: SearchCriteria): Promise<SearchResponse> =>
  runSearch(async () => {
    const hasMapper = usesMapper(request);
    const listingCriteria = separateOrderAndCategory(request);
    const criteria = hasMapper ? prepareForMapper(listingCriteria) : listingCriteria;
    const { categoryId } = criteria;
    const record = categoryId && !hasMapper ? loadCategory(categoryId) : undefined;
    const answer = await measureSearch(PerfAPIBreakPoints.API_ALGOLIA_PRODUCT_CALL, () =>
      AlgoliaClient.searchMultiple(RequestHelper.createSearchPayload(criteria), callOptions(criteria)),
    );
    const category = answer.category
      ? ObjectMapper.deserialize(AlgoliaCategoryResponse, answer.category)
      : await resolveInTime(record);
    return ResponseHelper.transformSearchResults(
      answer,
      searchLanguage(),
      displayCurrency(),
      listingCriteria,
      category,
    );
  });

/** The categories of the whole shop. */
const getTopCategories = (): Promise<ProductCategory[]> =>
  runSearch(async () => {
    const queries = RequestHelper.createSearchPayloadForSubCategoryInfo();
    const answer = await AlgoliaClient.searchMultiple(queries, callOptions({}));
    return ResponseHelper.transformSubCategoryInfoResults(answer, searchLanguage());
  });

/** The number of products for a scanned code. */
const countProducts = (criteria: SearchCriteria): Promise<number> =>
  runSearch(async () => {
    const query = RequestHelper.createSuggestionsPayload(criteria);
    return (await AlgoliaClient.search(query, callOptions(criteria))).nbHits ?? 0;
  });

/** Suggested texts and products for the typed text. Missing or late texts don't hold up the products. */
async function getSuggestions(criteria: SearchCriteria): Promise<Suggestions> {
  if (!criteria.query) return noSuggestions;
  return runSearch(async () => {
    const call = callOptions(criteria);
    const [textQuery, ...productQueries] = RequestHelper.createQuerySuggestionsPayloadWithMultiple(criteria);
    const texts = AlgoliaClient.searchTexts(textQuery, call).catch(() => undefined);
    const { results = [] } = await AlgoliaClient.searchMultiple(productQueries, call);
    return ResponseHelper.transformSuggestions(await resolveInTime(texts), results[0], searchLanguage());
  });
}

/** Favourites, named lists and other products picked by id. */
const getModularResults = (request: ModularSearchRequest): Promise<{ products: SearchProduct[] }> =>
  runSearch(async () => {
    const { facetFilters, isOwnList } = request;
    const queries = RequestHelper.createModularPayload(request);
    const answer = await (usesProductLookup()
      ? ProductListInfoClient.getProductDetails(facetFilters, isOwnList)
      : isHybris && isOwnList
        ? AlgoliaFavouriteClient.searchMultiple(queries, {})
        : AlgoliaClient.searchMultiple(queries, callOptions()));
    return ResponseHelper.transformSearchResultsForModular(
      answer,
      searchLanguage(),
      ConfigHelper.getLocalisedCurrencyCode(),
    );
  });

/** The JSON of rail products, by filters such as "objectID:37025610". */
async function getProductRailsResult(filters: string[]): Promise<Hit[]> {
  const answer = await (usesProductLookup()
    ? ProductListInfoClient.getProductDetails(filters)
    : AlgoliaClient.searchMultiple(RequestHelper.createProductRailsPayload(filters), callOptions()));
  return ResponseHelper.transformProductRailsResults(
    answer,
    searchLanguage(),
    ConfigHelper.getISOCurrencyCode(),
  );
}

/** Fills rails with the products of their queries. */
const getTransformedRailsList = <Rail extends object>(queries: AlgoliaQuery[], rails: Rail[]) =>
  runSearch(async () =>
    ResponseHelper.transformProductRailsResultsList(
      await AlgoliaClient.searchMultiple(queries, callOptions()),
      searchLanguage(),
      ConfigHelper.getISOCurrencyCode(),
      rails,
    ),
  );

/** All requests to the search index. */
export const AlgoliaService = {
  getSearchResults,
  getTopCategories,
  countProducts,
  getSuggestions,
  getModularResults,
  getProductRailsResult,
  getTransformedRailsList,
};
