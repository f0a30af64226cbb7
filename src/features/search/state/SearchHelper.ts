import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { getTypeForFilter } from '../services/facetRules';

type Filters = ActiveFacet[];

const isPrice = (key: string): boolean => key === FilterKeys.Price;

/** Index of the filter to remove; -1 if there is none. */
function placeOf(
  filters: Filters,
  { key, value }: ActiveFacet,
  type: FilterType,
  arePriceBands: boolean,
): number {
  const isOneOfKey = type === FilterType.Single || (!arePriceBands && isPrice(key));
  if (isOneOfKey) return filters.findIndex((filter) => filter.key === key);
  const hasKey = filters.some((filter) => filter.key === key);
  // Links write some facets under another key than the index; then only the value is compared.
  return filters.findIndex((filter) => filter.value === value && (!hasKey || filter.key === key));
}

function removeFilter(
  filters: Filters,
  filter: ActiveFacet,
  type: FilterType,
  arePriceBands = false,
): Filters {
  const place = placeOf(filters, filter, type, arePriceBands);
  return filters.filter((_, at) => at !== place);
}

function addFilter(filters: Filters, filter: ActiveFacet, arePriceBands = false): Filters {
  const type = getTypeForFilter(filter.key, arePriceBands);
  const kept =
    type === FilterType.Multiple ? filters : removeFilter(filters, filter, type, isHybris && arePriceBands);
  return [...kept, filter];
}

/** Lists of chosen filters, in the order in which they were chosen. */
export const SearchHelper = {
  addFilter,
  removeFilter,
  clearFacetFilters: (filters: Filters, key: string): Filters =>
    filters.filter((filter) => filter.key !== key),
};
