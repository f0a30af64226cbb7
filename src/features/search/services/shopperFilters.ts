import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterType } from '@/models/FilterKeys';
import type { FilterText, SearchCriteria } from '../models/SearchCriteria';
import { isSizeSystem } from './facetRules';
import { filterKindOf, getTypeForFilter } from './filterKinds';

/** The shopper's choices in the filters of the search index. */

export type FacetFilterMap = Partial<Record<string, string[]>>;

export function getSearchFilters(criteria: SearchCriteria) {
  const numericFilters: FilterText[] = [];
  const facetFiltersMap: FacetFilterMap = {};
  const bands = new Set<string>();

  for (const facet of criteria.facets ?? []) {
    const { key, value } = facet;
    const numbers = filterKindOf(key)?.toNumericFilters(facet, criteria);
    if (numbers && getTypeForFilter(key) === FilterType.Range && ConfigHelper.isFilterRevampEnabled())
      for (const band of numbers) bands.add(band);
    else if (numbers) numericFilters.push(...numbers);
    else if (getTypeForFilter(key) === FilterType.Single) facetFiltersMap[key] = [value];
    else facetFiltersMap[key] = [...(facetFiltersMap[key] ?? []), value];
  }
  if (bands.size > 0) numericFilters.push([...bands]);
  return { numericFilters, facetFiltersMap };
}

/**
 * Groups the active facets, with alternatives together: nothing has both the sizes "L" and "40", so a shopper who
 * selects both wants either.
 */
export function groupFacets(map: FacetFilterMap): string[][] {
  const keys = Object.keys(map);
  const sizes = keys.filter(isSizeSystem);
  return keys
    .filter((key) => !sizes.includes(key) || key === sizes[0])
    .map((key) => (key === sizes[0] ? sizes : [key]));
}

/** One group of alternatives for each facet. */
export const createFiltersFromMap = (map: FacetFilterMap): string[][] =>
  groupFacets(map).map((keys) => keys.flatMap((key) => (map[key] ?? []).map((value) => `${key}:${value}`)));
