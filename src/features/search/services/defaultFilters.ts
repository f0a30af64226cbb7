/*
 * Builds the part of a product query that applies before a shopper chooses anything: facet,
 * numeric and tag filters, and the limit of values for each facet. The criteria decide about
 * category, clearance, stock and extra tags, while the rest comes from the shop's search settings,
 * read anew on each call. In the facet filters, entries of the outer list must all hold, and of an
 * inner list just one.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterKeys } from '@/models/FilterKeys';
import type { FilterText, SearchCriteria } from '../models/SearchCriteria';
import { usesMapper } from './usesMapper';

/** The filters of every query for products. */

const IN_STOCK = 'inStock:1';
const DISCOUNTED_OR_NOT = 'algolia_default_discount';

const settings = () => ConfigHelper.getAlgoliaConfig();

export function getDefaultFacetFilters(criteria: SearchCriteria): FilterText[] {
  const { query, categoryId, isSSEActive } = criteria;
  const { defaultFilters, nonClearanceFilter } = settings();
  const category = `${FilterKeys.AllCategories}:${categoryId}`;
  // The nonClearanceFilter is dropped as soon as there is a query, and stays while browsing.
  const filters: FilterText[] = [
    ...defaultFilters.filter((filter) => !query || filter !== nonClearanceFilter),
    ...(categoryId ? [category] : []),
    ...(categoryId && !usesMapper(criteria) ? [[category]] : []),
  ];
  // The stock filter becomes an inner list, so a product passes with either of the two stock
  // attributes.
  return isSSEActive
    ? filters.map((filter) => (filter === IN_STOCK ? ['inStockSSE:1', IN_STOCK] : filter))
    : filters;
}

function getDefaultNumericFilters(): FilterText[] {
  const { minimumPrice, defaultDiscount } = settings();
  const discounts: Record<string, string[]> = {
    '': [`${FilterKeys.Discount}>=0`, `${FilterKeys.Discount}<=100`],
    [DISCOUNTED_OR_NOT]: [`${FilterKeys.Discount}>-1`],
  };
  // A discount setting that is no key of the table is itself sent as the filter.
  return [`${FilterKeys.Price} > ${minimumPrice}`, ...(discounts[defaultDiscount] ?? [defaultDiscount])];
}

/**
 * Extra tags replace the shop's own tag filters instead of adding to them.
 */
function getDefaultTagFilters({ extraTagFilters = [] }: SearchCriteria): string[] | string {
  // Products need only one of these tags.
  if (extraTagFilters.length > 0) return JSON.stringify([extraTagFilters]);
  const { tagFilters } = settings();
  return tagFilters ? [tagFilters] : [];
}

export const getDefaultFilters = (criteria: SearchCriteria) => ({
  facetFilters: getDefaultFacetFilters(criteria),
  numericFilters: getDefaultNumericFilters(),
  tagFilters: getDefaultTagFilters(criteria),
  maxValuesPerFacet: settings().maxValuesPerFacet,
});
