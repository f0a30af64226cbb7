/*
 * Builds the filter for one facet from its values and counts. A facet whose kind has a builder of
 * its own is handed over to that; for others, each value that isn't blank becomes an option, and
 * the options are then sorted by the shop's rules. The raw value identifies an option, apart from
 * trimming on Hybris, and the title is what gets shown and sorted.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { capitalizeFirstLetter } from '@/utils/capitals';
import type { FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { filterKindOf, getTypeForFilter } from '../filterKinds';
import { usesMapper } from '../usesMapper';
import type { AllowedFacet } from './allowedFacets';
import { compareSizes } from './sizeOrder';

function titleOf(value: string, facet: AllowedFacet): string {
  // Size titles keep their letters as they are; others get a capital first.
  if (isHybris) return value.trim();
  return facet.title.toLowerCase().includes('size') ? value : capitalizeFirstLetter(value);
}

const byTitle = (one: FilterOption, other: FilterOption) =>
  compareSizes(one.displayTitle, other.displayTitle);
const byCount = (a: FilterOption, b: FilterOption) => b.count - a.count;

/** Options are sorted by count or by title, as the shop is set up; the excepted facets by the other one. */
function sortFacetFilters(facet: AllowedFacet, options: FilterOption[], isOfCategory: boolean): void {
  // A category names its exceptions in the facet's own sort setting, where a missing one counts as
  // no exception. Otherwise a configured part of the key is enough.
  const isException = isOfCategory
    ? ['y', 'true'].includes(String(facet.sort).toLowerCase())
    : ConfigHelper.disallowedDefaultSortFilters().some((part) => facet.key.includes(part));
  // With count as the default, an exception is sorted by title and the rest by count. With title
  // as the default, both sides are false for an ordinary facet, which gives title again.
  options.sort(ConfigHelper.isDefaultSortBasedOnCount() === isException ? byTitle : byCount);
}

export function createFilter(
  facet: AllowedFacet,
  values: FacetCounts,
  isOfCategory: boolean,
  criteria?: SearchCriteria,
): Filter {
  // A filter built here is returned as it is, without the sorting below; a builder that returns
  // nothing leads on to the ordinary options.
  const special = filterKindOf(facet.key)?.build?.(facet, values, criteria);
  if (special) return special;
  // Products without a value may have an empty one.
  const options = Object.entries(values)
    .filter(([value]) => value.trim())
    .map(([value, count]) => new FilterOption(isHybris ? value.trim() : value, titleOf(value, facet), count));
  if (ConfigHelper.isSortInFiltersEnabled()) sortFacetFilters(facet, options, isOfCategory);
  else if (!usesMapper(criteria)) options.sort(byCount);
  return new Filter(facet.key, facet.title, getTypeForFilter(facet.key), options, facet.maxThreshold);
}
