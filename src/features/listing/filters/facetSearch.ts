import { ConfigHelper } from '@/config/ConfigHelper';
import { type AnyFilter, FilterGroup } from '@/features/search/models/Filter';
import { isOrderOrCategory } from '@/features/search/services/facetRules';

/** Only long lists need a search field. Sizes of several systems always make a long one. */
export function shouldShowFilterSearchBar(filter: AnyFilter): boolean {
  const key = filter.key.toLowerCase();
  if (isOrderOrCategory(filter)) return false;
  if (!ConfigHelper.isSearchBarInFilterEnabled()) return false;
  if (ConfigHelper.disallowedFiltersToBeSearched().some((part) => key.includes(part.toLowerCase())))
    return false;
  if (filter instanceof FilterGroup) return true;
  return filter.options.length > ConfigHelper.getFilterThresholdForSearchbar(key, filter.maxThreshold);
}
