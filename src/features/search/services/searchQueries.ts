import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterKeys } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { removeDuplicates } from '@/utils/removeDuplicates';
import type { AlgoliaQuery } from '../models/AlgoliaQuery';
import type { FilterText, SearchCriteria } from '../models/SearchCriteria';
import { getDefaultFacetFilters, getDefaultFilters } from './defaultFilters';
import { categoryFacetKey, isSizeSystem } from './facetRules';
import { productAttributes } from './productAttributes';
import { createFiltersFromMap, type FacetFilterMap, getSearchFilters, groupFacets } from './shopperFilters';
import { usesMapper } from './usesMapper';

const PAGE_SIZE = 20;
const SUBCATEGORY_HITS = 300;
const SUGGESTED_TEXTS = 10;
const SUGGESTED_PRODUCTS = 5;

/** A list of products picked by id. */
export interface ProductsRequest {
  /** "objectID:" and a code, for each product. */
  facetFilters: string[];
  applyFilters?: boolean;
  /** Favourites or a named list of the shopper. */
  isOwnList?: boolean;
}

/** The mapper reads the shop's own filters first. */
const joinFilters = (
  shopperFilters: FilterText[],
  defaults: FilterText[],
  criteria: SearchCriteria,
): FilterText[] =>
  usesMapper(criteria) ? [...defaults, ...shopperFilters] : [...shopperFilters, ...defaults];

const removeKeys = (map: FacetFilterMap, keys: readonly string[]): FacetFilterMap =>
  Object.fromEntries(Object.entries(map).filter(([name]) => !keys.includes(name)));

const SIZE_SYSTEMS = [FilterKeys.Size, FilterKeys.SizeNumeric, FilterKeys.SizeYear, FilterKeys.SizeMonth];

/** A chosen size is counted in the other size systems too. */
const facetsToCount = (keys: readonly string[]): string[] =>
  keys.some(isSizeSystem)
    ? [...new Set([...keys, ...SIZE_SYSTEMS.map((system) => `${system}.${ConfigHelper.getLanguage()}`)])]
    : [...keys];

const getAnalyticsTags = ({ categoryId, query }: SearchCriteria): string[] => [
  ConfigHelper.getConceptName(),
  ConfigHelper.getAppId().toLowerCase(),
  query ? 'search' : categoryId ? 'category' : 'listing',
];

/**
 * The typed text. Only the index itself knows optional words, so the mapper gets no department. One that the shopper has
 * typed isn't optional.
 */
function textFields(criteria: SearchCriteria): Pick<AlgoliaQuery, 'query' | 'optionalWords'> {
  const { query, department = '' } = criteria;
  const isTyped = query?.toLowerCase().includes(department.toLowerCase());
  return department && !isTyped && !usesMapper(criteria)
    ? { query: `${query} ${department}`, optionalWords: [department] }
    : { query };
}

/**
 * The products of a listing, and for each facet with a choice one query more, which counts that facet's values
 * as if nothing had been chosen in it.
 */
export function createListingQueries(criteria: SearchCriteria): AlgoliaQuery[] {
  const { page = 0, pageSize = PAGE_SIZE, facetFilter } = criteria;
  const text = textFields(criteria);
  const defaults = getDefaultFilters(criteria);
  const { facetFiltersMap, numericFilters: ownFilters } = getSearchFilters(criteria);
  // The defaults first: a listing without choices still has a lowest price.
  const numericFilters = [...defaults.numericFilters, ...ownFilters];
  const shopperFilters = createFiltersFromMap(facetFiltersMap);
  const { maxValuesPerFacet, tagFilters } = defaults;

  const products: AlgoliaQuery = {
    ...text,
    page,
    hitsPerPage: pageSize,
    getRankingInfo: !isHybris || ConfigHelper.isAlgoliaABTestEnabled(),
    ...(isHybris && { attributesToRetrieve: productAttributes }),
    facets: ['*'],
    numericFilters,
    tagFilters,
    facetFilters: facetFilter
      ? [...facetFilter, ...shopperFilters, ...defaults.facetFilters]
      : joinFilters(removeDuplicates(shopperFilters, JSON.stringify), defaults.facetFilters, criteria),
    maxValuesPerFacet,
    analyticsTags: getAnalyticsTags(criteria),
    clickAnalytics: true,
  };
  const counts = groupFacets(facetFiltersMap).map(
    (keys): AlgoliaQuery => ({
      ...text,
      page: 0,
      hitsPerPage: 1,
      getRankingInfo: false,
      attributesToRetrieve: [],
      facets: facetsToCount(keys),
      numericFilters,
      facetFilters: joinFilters(
        createFiltersFromMap(removeKeys(facetFiltersMap, keys)),
        defaults.facetFilters,
        criteria,
      ),
      tagFilters,
      ...(!isHybris && { maxValuesPerFacet }),
      analytics: false,
    }),
  );
  return [products, ...counts];
}

export const createTopCategoriesQueries = (): AlgoliaQuery[] => [
  {
    page: 0,
    hitsPerPage: SUBCATEGORY_HITS,
    getRankingInfo: false,
    facets: ['*'],
    numericFilters: [],
    facetFilters: getDefaultFacetFilters({}),
    tagFilters: [],
    maxValuesPerFacet: ConfigHelper.getAlgoliaConfig().maxValuesPerFacet,
    analyticsTags: getAnalyticsTags({}),
  },
];

/** Asks for as many hits as there are products. */
export function createProductsQueries(request: ProductsRequest): AlgoliaQuery[] {
  const { facetFilters, applyFilters, isOwnList } = request;
  const { defaultFilters, defaultMyListFilters } = ConfigHelper.getAlgoliaConfig();
  // The shopper's own lists keep sold-out products.
  const defaults = isOwnList ? defaultMyListFilters : defaultFilters;
  return [
    {
      facetFilters: [...(applyFilters ? defaults : []), facetFilters],
      hitsPerPage: Math.max(facetFilters.length, 1),
      attributesToRetrieve: productAttributes,
    },
  ];
}

const createTextsQuery = ({ query }: SearchCriteria): AlgoliaQuery => ({
  query,
  attributesToRetrieve: ['query', 'popularity', 'objectID'],
  page: 0,
  hitsPerPage: SUGGESTED_TEXTS,
});

export const createMatchesQuery = (criteria: SearchCriteria): AlgoliaQuery => {
  const { facetFilters, numericFilters, tagFilters } = getDefaultFilters(criteria);
  return {
    query: criteria.query,
    page: 0,
    hitsPerPage: SUGGESTED_PRODUCTS,
    getRankingInfo: false,
    attributesToHighlight: ['name'],
    facets: [categoryFacetKey()],
    facetFilters,
    numericFilters,
    tagFilters,
  };
};

/** The first one is for suggested texts. */
export function createSuggestionQueries(criteria: SearchCriteria): AlgoliaQuery[] {
  const { maxValuesPerFacet } = getDefaultFilters(criteria);
  const matches = { ...createMatchesQuery(criteria), clickAnalytics: true };
  return [
    createTextsQuery(criteria),
    matches,
    { ...matches, attributesToRetrieve: productAttributes, maxValuesPerFacet },
  ];
}
