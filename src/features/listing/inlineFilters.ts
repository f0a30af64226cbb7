import type { FacetAnalytics } from '@/features/search/models/AlgoliaCategoryResponse';
import { type AnyFilter, type Filter, FilterGroup } from '@/features/search/models/Filter';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { FilterKeys } from '@/models/FilterKeys';

const NO_FILTERS: string[] = [FilterKeys.Sort, FilterKeys.Price];

/** One facet alone, of a group its first size system. */
const singleOf = (filter: AnyFilter): Filter => (filter instanceof FilterGroup ? filter.options[0] : filter);

/**
 * The facets that a listing offers in its header and between its products: those that merchandisers lift come
 * first, then those that shoppers use most, then the rest. One with a single option leaves nothing to choose, unless
 * that is chosen and may be taken back.
 */
export function getFiltersList(
  facets: readonly AnyFilter[],
  mostUsed: readonly Pick<FacetAnalytics, 'facetName'>[],
  hidden: readonly string[],
  lifted: readonly string[] = [],
): Filter[] {
  const isOffered = ({ key, options }: Filter): boolean =>
    (options.length > 1 || options.some(({ isActive }) => isActive)) &&
    !hidden.includes(key) &&
    !NO_FILTERS.includes(key);
  const offered = facets.map(singleOf).filter(isOffered);
  const used = mostUsed.flatMap(({ facetName }) => offered.find(({ key }) => key === facetName) ?? []);
  // They are named without the language that the facet's key ends in.
  const upfront = lifted.flatMap(
    (name) => offered.find(({ key }) => key === name || key.startsWith(`${name}.`)) ?? [],
  );
  const categories = offered.filter(({ key }) => isCategoryFacet(key));
  return [...new Set([...upfront, ...used, ...categories, ...offered])];
}
