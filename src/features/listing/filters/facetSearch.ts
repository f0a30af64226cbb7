import { ConfigHelper } from '@/config/ConfigHelper';
import { type AnyFilter, FilterGroup } from '@/features/search/models/Filter';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { FilterKeys } from '@/models/FilterKeys';

/** Few options are quicker read than searched; sizes of several systems are many. */
export function shouldShowFilterSearchBar(filter: AnyFilter): boolean {
  const key = filter.key.toLowerCase();
  if (key === FilterKeys.Sort || isCategoryFacet(filter.key)) return false;
  if (!ConfigHelper.isSearchBarInFilterEnabled()) return false;
  if (ConfigHelper.disallowedFiltersToBeSearched().some((part) => key.includes(part))) return false;
  if (filter instanceof FilterGroup) return true;
  return filter.options.length > ConfigHelper.getFilterThresholdForSearchbar(key, filter.maxThreshold);
}
