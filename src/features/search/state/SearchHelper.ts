import { type ActiveFacet, FilterType } from '@/models/FilterKeys';
import { getTypeForFilter } from '../services/filterKinds';

type Filters = ActiveFacet[];

/** Index of the filter to remove; -1 if there is none. */
function placeOf(filters: Filters, { key, value }: ActiveFacet, arePriceBands?: boolean): number {
  if (getTypeForFilter(key, arePriceBands) !== FilterType.Multiple)
    return filters.findIndex((filter) => filter.key === key);
  const hasKey = filters.some((filter) => filter.key === key);
  // Links write some facets under another key than the index; then only the value is compared.
  return filters.findIndex((filter) => filter.value === value && (!hasKey || filter.key === key));
}

function removeFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const place = placeOf(filters, filter, arePriceBands);
  return filters.filter((_, at) => at !== place);
}

function addFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const isOneOfSeveral = getTypeForFilter(filter.key, arePriceBands) === FilterType.Multiple;
  return [...(isOneOfSeveral ? filters : removeFilter(filters, filter)), filter];
}

/** Lists of chosen filters, in the order in which they were chosen. */
export const SearchHelper = {
  addFilter,
  removeFilter,
  clearFacetFilters: (filters: Filters, key: string): Filters =>
    filters.filter((filter) => filter.key !== key),
};
