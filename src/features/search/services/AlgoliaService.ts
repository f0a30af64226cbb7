/*
 * Runs each search by building queries, sending them through a client and turning the raw answer
 * into the app's models. For a listing, the chosen sort order and category are first lifted out of
 * the facets; with a mapper, the criteria are then rewritten for dynamic categories before the
 * queries are made. Apart from the category records behind cachedRequest, the functions share no
 * state, so they can be called in any order. Products picked by id may come from another service,
 * whose answer has the same shape and is read by the same code.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { FilterKeys } from '@/models/FilterKeys';
import { readModel } from '@/models/model';
import type { SearchProduct } from '@/models/SearchProduct';
import { SortOrder } from '@/models/SortOrder';
import { isHybris } from '@/root';
import { cachedRequest } from '@/utils/cachedRequest';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { withExtra } from '@/utils/withExtra';
import { AlgoliaCategoryResponse } from '../models/AlgoliaCategoryResponse';
import type { AlgoliaQuery } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import type { SearchResponse } from '../models/SearchResponse';
import { noSuggestions, type ProductCategory, type Suggestions } from '../models/Suggestions';
import { AlgoliaClient, AlgoliaFavouriteClient } from './AlgoliaClient';
import { categoryFacetKey, isCategoryFacet, isOrderOrCategory, TOP_LEVEL } from './facetRules';
import { createCategoryFilter, extractCategories } from './facets/categoryFilter';
import { readSearchProduct, readSuggestedProduct } from './hits/hitReader';
import { toText } from './hits/readers';
import { ProductListInfoClient, usesProductLookup } from './ProductListInfoClient';
import { createPageHeader } from './pageHeader';
import { readListing, requireResults } from './readListing';
import {
  createListingQueries,
  createMatchesQuery,
  createProductsQueries,
  createSuggestionQueries,
  createTopCategoriesQueries,
  type ProductsRequest,
} from './searchQueries';
import { usesMapper } from './usesMapper';

const SUGGESTED_CATEGORIES = 5;

/** Without criteria, the call belongs to no page of the web shop. */
const callOptions = (criteria?: SearchCriteria) => ({
  order: criteria?.order,
  queryFcc: criteria?.queryFcc,
  header: usesMapper(criteria) ? createPageHeader(criteria) : undefined,
});

/** Measures a search in the Broadleaf root. */
const measureSearch = <Result>(name: string, run: () => Promise<Result>): Promise<Result> =>
  isHybris ? run() : timed(name, run);

/** A chosen sort order or category isn't sent as a filter: both have fields of their own in a request. */
function separateOrderAndCategory(criteria: SearchCriteria): SearchCriteria {
  const { facets = [] } = criteria;
  const order = facets.find(({ key }) => key === FilterKeys.Sort);
  const category = facets.find(({ key }) => isCategoryFacet(key));
  // The facets win over the criteria's own fields. With the facets sort "discount" and a category
  // "shoes", the result has order "discount", categoryId "shoes" and neither facet. Relevance
  // doesn't count as a choice here, so criteria.order stays in place.
  return {
    ...criteria,
    facets: facets.filter((facet) => !isOrderOrCategory(facet)),
    order: order && order.value !== SortOrder.Relevance ? order.value : criteria.order,
    categoryId: category?.value ?? criteria.categoryId,
  };
}

/**
 * "/women/dyn-trending/?page=2" gives "dyn-trending": the query is cut off first, and empty parts
 * are dropped so that a slash at the end does no harm. A path of slashes alone gives an empty
 * text.
 */
const lastSegment = (url: string): string => url.split(/[?#]/)[0].split('/').filter(Boolean).pop() ?? '';

/** Categories made by the engine's rules are searched by name, within the category that they narrow. */
function narrowDynamicCategory(criteria: SearchCriteria): SearchCriteria {
  const { fromUrl, categoryId, facets = [] } = criteria;
  const prefix = ConfigHelper.dynamicCategoryPrefixBr();
  // An empty prefix must be ruled out here, because includes('') below would be true for every
  // segment.
  if (!fromUrl || !categoryId || !prefix) return criteria;
  if (!ConfigHelper.shouldHandleBRDynamicCategoryVisualNavigation()) return criteria;
  const segment = lastSegment(fromUrl);
  // If the segment equals categoryId, the request is already for the dynamic category and there is
  // nothing to narrow.
  if (!segment.includes(prefix) || segment === categoryId) return criteria;
  const categoryFilter: ActiveFacet = { key: FilterKeys.AllCategories, value: categoryId };
  // The two change places: with prefix "dyn-", categoryId "women" and an address ending in
  // "dyn-trending", the search is for "dyn-trending" with "women" added as a filter. The facets
  // are copied, so the caller's array stays unchanged.
  return { ...criteria, categoryId: segment, facets: [...facets, categoryFilter] };
}

function prepareForMapper(criteria: SearchCriteria): SearchCriteria {
  const mapped = narrowDynamicCategory(criteria);
  if (!mapped.query) return mapped;
  // This has to follow the narrowing, since it also removes the category filter that
  // narrowDynamicCategory may just have added. With a query, only categoryId still carries a
  // category.
  return { ...mapped, facets: mapped.facets?.filter(({ key }) => key !== FilterKeys.AllCategories) };
}

/** A category's name, design and filters. Each page and each count of its listing needs them. */
const loadCategory = cachedRequest(async (code) => {
  // The measuring is inside the function given to cachedRequest, so it times runs of that function
  // and not each call of loadCategory.
  const record = await measureSearch(PerfAPIBreakPoints.API_ALGOLIA_CATEGORY_CALL, () =>
    AlgoliaClient.getCategory(code),
  );
  return readModel(AlgoliaCategoryResponse, record);
});

/** A page of a listing with its filters and its category's data. */
async function getSearchResults(request: SearchCriteria): Promise<SearchResponse> {
  const hasMapper = usesMapper(request);
  const listingCriteria = separateOrderAndCategory(request);
  const criteria = hasMapper ? prepareForMapper(listingCriteria) : listingCriteria;
  const { categoryId } = criteria;
  // The category's record is requested along with the products, and only if there is a category
  // and no mapper.
  const [answer, record] = await withExtra(
    measureSearch(PerfAPIBreakPoints.API_ALGOLIA_PRODUCT_CALL, () =>
      AlgoliaClient.searchMultiple(createListingQueries(criteria), callOptions(criteria)),
    ),
    categoryId && !hasMapper ? loadCategory(categoryId) : undefined,
  );
  // A category inside the answer goes before the separately loaded record. Both can be absent, as
  // in a search by words.
  const category = answer.category ? readModel(AlgoliaCategoryResponse, answer.category) : record;
  // readListing gets the criteria from before the mapper's rewriting, so a category filter added
  // by narrowDynamicCategory doesn't appear among the shopper's choices.
  return readListing(answer, listingCriteria, category);
}

/** The top categories of the shop. */
async function getTopCategories(): Promise<ProductCategory[]> {
  const answer = await AlgoliaClient.searchMultiple(createTopCategoriesQueries(), callOptions({}));
  const [{ facets }] = requireResults(answer);
  const { options } = createCategoryFilter(facets, {});
  return options.map(({ key, displayTitle, count }) => ({ id: String(key), title: displayTitle, count }));
}

/** The number of products for a scanned code. */
const countProducts = async (criteria: SearchCriteria): Promise<number> =>
  (await AlgoliaClient.search(createMatchesQuery(criteria), callOptions(criteria))).nbHits ?? 0;

/** Suggested texts and products for the typed text. Missing or late texts don't hold up the products. */
async function getSuggestions(criteria: SearchCriteria): Promise<Suggestions> {
  // Every call without a query returns the same shared object, so callers must not change it.
  if (!criteria.query) return noSuggestions;
  const options = callOptions(criteria);
  // The order matters: the first query is for texts and goes to searchTexts, the rest are for
  // products.
  const [textQuery, ...productQueries] = createSuggestionQueries(criteria);
  const [{ results = [] }, textAnswer] = await withExtra(
    AlgoliaClient.searchMultiple(productQueries, options),
    AlgoliaClient.searchTexts(textQuery, options),
  );
  const texts = textAnswer?.hits ?? [];
  // Only the first result is read. The defaults make an answer without results end as empty
  // suggestions with a total of 0, not as an error.
  const { hits = [], nbHits = 0, queryID = '', userData = [], facets } = results[0] ?? {};
  return {
    texts: texts.map(({ query, objectID }) => ({ query: toText(query), objectID: toText(objectID) })),
    categories: extractCategories(facets?.[categoryFacetKey()] ?? {}, TOP_LEVEL).slice(
      0,
      SUGGESTED_CATEGORIES,
    ),
    products: hits.map((hit) => readSuggestedProduct(hit, queryID)),
    total: nbHits,
    userData,
    queryId: queryID,
  };
}

/** Favourites, named lists and other products picked by id. */
async function getProductsById(request: ProductsRequest): Promise<{ products: SearchProduct[] }> {
  const { facetFilters, isOwnList } = request;
  const queries = createProductsQueries(request);
  // The lookup is asked first and excludes both index clients. Otherwise, a shopper's own list in
  // the Hybris root has a client of its own, and everything else uses the general one without page
  // data.
  const answer = await (usesProductLookup()
    ? ProductListInfoClient.getProductDetails(facetFilters, isOwnList)
    : isHybris && isOwnList
      ? AlgoliaFavouriteClient.searchMultiple(queries, {})
      : AlgoliaClient.searchMultiple(queries, callOptions()));
  // The hits of all results are joined in the order of the queries: results with 3 and 2 hits give
  // one list of 5 products.
  const hits = requireResults(answer).flatMap((result) => result.hits ?? []);
  return { products: hits.map((hit) => readSearchProduct(hit, ConfigHelper.getLocalisedCurrencyCode())) };
}

/** One list of products for each query. */
async function getLists(queries: AlgoliaQuery[]): Promise<SearchProduct[][]> {
  const { results = [] } = await AlgoliaClient.searchMultiple(queries, callOptions());
  // Mapping over the queries, not the results, keeps one list per query at the same index. With
  // three queries and two results, the third list is empty.
  return queries.map((_, at) => (results[at]?.hits ?? []).map((hit) => readSearchProduct(hit, '')));
}

/** All requests to the search index. */
export const AlgoliaService = {
  getSearchResults,
  getTopCategories,
  countProducts,
  getSuggestions,
  getProductsById,
  getLists,
};
