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
import type { AlgoliaAnswer, AlgoliaQuery, AlgoliaResult, BRHeader, Hit } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import type { SearchResponse } from '../models/SearchResponse';
import { noSuggestions, type OptimisedSuggestions } from '../models/Suggestions';
import { AlgoliaClient, AlgoliaFavouriteClient } from './AlgoliaClient';
import { isCategoryFacet } from './facetRules';
import { isMapped } from './isMapped';
import { isProductLookup, lookUpForQueries, ProductListInfoClient } from './ProductListInfoClient';
import { getBRHeaderForRequest } from './pageHeader';
import { type ModularSearchRequest, RequestHelper } from './RequestHelper';
import { ResponseHelper, type SubCategoryInformation } from './ResponseHelper';
import { resolveInTime } from './resolveInTime';
import { displayCurrency, languageOf } from './searchLanguage';

const currencyCode = (): string => ConfigHelper.getISOCurrencyCode();

const headerOf = (criteria?: SearchCriteria): BRHeader | undefined =>
  isMapped(criteria) ? getBRHeaderForRequest(criteria) : undefined;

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
function normalizeCriteria(criteria: SearchCriteria): SearchCriteria {
  const { facets = [] } = criteria;
  const order = facets.find(({ key }) => key === FilterKeys.Sort);
  const category = facets.find(({ key }) => isCategoryFacet(key));
  return {
    ...criteria,
    language: languageOf(),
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
const categoryRecord = cachedRequest(async (code) => {
  const record = await measureSearch(PerfAPIBreakPoints.API_ALGOLIA_CATEGORY_CALL, () =>
    AlgoliaClient.getCategory(code),
  );
  return ObjectMapper.deserialize(AlgoliaCategoryResponse, record);
});

/** A page of a listing with its filters and its category's data. */
const getSearchResults = (request: SearchCriteria): Promise<SearchResponse> =>
  runSearch(async () => {
    const hasMapper = isMapped(request);
    const listingCriteria = normalizeCriteria(request);
    const criteria = hasMapper ? prepareForMapper(listingCriteria) : listingCriteria;
    const { language = 'en', order, queryFcc = false, categoryId } = criteria;
    const call = { language, order, queryFcc, header: headerOf(criteria) };
    const record = categoryId && !hasMapper ? categoryRecord(categoryId) : undefined;
    const answer = await measureSearch(PerfAPIBreakPoints.API_ALGOLIA_PRODUCT_CALL, () =>
      AlgoliaClient.searchMultiple(RequestHelper.createSearchPayload(criteria), call),
    );
    const category = answer.category
      ? ObjectMapper.deserialize(AlgoliaCategoryResponse, answer.category)
      : await resolveInTime(record);
    return ResponseHelper.transformSearchResults(
      answer,
      language,
      displayCurrency(),
      listingCriteria,
      category,
    );
  });

const getSubCategoryInformation = (request: SearchCriteria): Promise<SubCategoryInformation> =>
  runSearch(async () => {
    const criteria = normalizeCriteria(request);
    const { language = 'en', order } = criteria;
    const queries = RequestHelper.createSearchPayloadForSubCategoryInfo(criteria);
    const answer = await AlgoliaClient.searchMultiple(queries, {
      language,
      order,
      header: headerOf(criteria),
    });
    return ResponseHelper.transformSubCategoryInfoResults(answer, language, criteria);
  });

/** The number of products for a scanned code. */
const countProducts = (request: SearchCriteria): Promise<number> =>
  runSearch(async () => {
    const criteria = { ...request, language: languageOf() };
    const call = { language: criteria.language, order: criteria.order, header: headerOf(criteria) };
    const { nbHits = 0 } = await AlgoliaClient.search(RequestHelper.createSuggestionsPayload(criteria), call);
    return nbHits;
  });

/** Suggested texts and products for the typed text. Missing or late texts don't hold up the products. */
async function getSearchSuggestionsOptimised(request: SearchCriteria): Promise<OptimisedSuggestions> {
  if (!request.query) return noSuggestions;
  return runSearch(async () => {
    const criteria = { ...request, language: languageOf() };
    const { language, order } = criteria;
    const call = { language, order, header: headerOf(criteria) };
    const [textQuery, ...productQueries] = RequestHelper.createQuerySuggestionsPayloadWithMultiple(criteria);
    const texts = AlgoliaClient.searchTexts(textQuery, call).catch((): AlgoliaResult => ({}));
    const { results = [] } = await AlgoliaClient.searchMultiple(productQueries, call);
    return {
      querySuggestion: {
        querySuggestions: ResponseHelper.transformQuerySuggestions((await resolveInTime(texts)) ?? {}),
      },
      productSuggestion: ResponseHelper.transformSuggestions(results[0], language),
    };
  });
}

/** Favourites, named lists and other products picked by id. */
const getModularResults = (request: ModularSearchRequest): Promise<{ products: SearchProduct[] }> =>
  runSearch(async () => {
    const isFavourites = isHybris && request.isOwnList;
    const language = languageOf();
    const currency = ConfigHelper.getLocalisedCurrencyCode();
    if (isProductLookup()) {
      const productDetails = await ProductListInfoClient.getProductDetails(
        request.facetFilters,
        request.isOwnList,
      );
      return ResponseHelper.transformSearchResultsForModular(productDetails, language, currency);
    }
    const answer = await (isFavourites ? AlgoliaFavouriteClient : AlgoliaClient).searchMultiple(
      RequestHelper.createModularPayload(request),
      { language, header: isFavourites ? undefined : headerOf() },
    );
    return ResponseHelper.transformSearchResultsForModular(answer, language, currency);
  });

/** Picked products belong to no page of the web shop. */
const searchById = (queries: AlgoliaQuery[], order?: string): Promise<AlgoliaAnswer> =>
  AlgoliaClient.searchMultiple(queries, { language: languageOf(), order, header: headerOf() });

/** The JSON of rail products, by filters such as "objectID:37025610". */
async function getProductRailsResult(filters: string[]): Promise<Hit[]> {
  const answer = await (isProductLookup()
    ? ProductListInfoClient.getProductDetails(filters)
    : searchById(RequestHelper.createProductRailsPayload(filters)));
  return ResponseHelper.transformProductRailsResults(answer, languageOf(), currencyCode());
}

/** Fills rails with the products of their queries. Products chosen by id may be looked up. */
const getTransformedRailsList = <Rail extends object>(
  queries: AlgoliaQuery[],
  rails: Rail[],
  { order, productIds = [] }: { order?: string; productIds?: string[] } = {},
) =>
  runSearch(async () => {
    const isLookup = isHybris && isProductLookup() && !order && productIds.length > 0;
    const answer = await (isLookup ? lookUpForQueries(productIds, queries) : searchById(queries, order));
    return ResponseHelper.transformProductRailsResultsList(answer, languageOf(), currencyCode(), rails);
  });

/** All requests to the search index. */
export const AlgoliaService = {
  getSearchResults,
  getSubCategoryInformation,
  countProducts,
  getSearchSuggestionsOptimised,
  getModularResults,
  getProductRailsResult,
  getTransformedRailsList,
};
