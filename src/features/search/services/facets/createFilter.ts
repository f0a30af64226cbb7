import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { capitalizeFirstLetter } from '@/utils/capitals';
import type { FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { getTypeForFilter } from '../facetRules';
import { isMapped } from '../isMapped';
import { createAgeFilter } from './ageFilter';
import type { AllowedFacet } from './allowedFacets';
import { createDiscountFilter } from './discountFilter';
import { compareSizes } from './sizeOrder';

type Builder = (facet: AllowedFacet, values: FacetCounts, criteria?: SearchCriteria) => Filter;

/** Turns days since arrival into choices. */
function getBRNewArrivalsRangeFilter(values: FacetCounts, key: string): Filter {
  const options = Object.entries(values).flatMap(([value, count = 0]) => {
    if (value === '*' || count <= 0) return [];
    const numberOfDays = Math.round(Number(value));
    const title = I18nService.t('discovery:blrWithinDays', { count: numberOfDays });
    return [new FilterOption(String(numberOfDays), title, count)];
  });
  return new Filter(key, I18nService.t('common:newArrivals'), FilterType.Single, options);
}

/** Builders for facets whose values are no plain list. */
function builderFor(key: string, criteria?: SearchCriteria): Builder | undefined {
  const ageGroup = I18nService.isRTL ? FilterKeys.AgeGroupAr : FilterKeys.AgeGroupEn;
  if (key === FilterKeys.Discount) return createDiscountFilter;
  if (key === FilterKeys.Age || key === ageGroup) return createAgeFilter;
  const areDays = isMapped(criteria) && key.includes(FilterKeys.brOnlineDays);
  return areDays ? (_, values) => getBRNewArrivalsRangeFilter(values, key) : undefined;
}

function titleOf(value: string, facet: AllowedFacet): string {
  if (isHybris) return value.trim();
  return facet.title.toLowerCase().includes('size') ? value : capitalizeFirstLetter(value);
}

const byTitle = (one: FilterOption, other: FilterOption) =>
  compareSizes(one.displayTitle, other.displayTitle);
const byCount = (a: FilterOption, b: FilterOption) => b.count - a.count;

/** Options are sorted by count or by title, as the shop is set up; the excepted facets by the other one. */
function sortFacetFilters(facet: AllowedFacet, options: FilterOption[], isOfCategory: boolean): void {
  const isException = isOfCategory
    ? ['y', 'true'].includes(facet.sort?.toLowerCase() ?? '')
    : ConfigHelper.disallowedDefaultSortFilters().some((part) => facet.key.includes(part));
  options.sort(ConfigHelper.isDefaultSortBasedOnCount() === isException ? byTitle : byCount);
}

export function createFilter(
  facet: AllowedFacet,
  values: FacetCounts,
  isOfCategory: boolean,
  criteria?: SearchCriteria,
): Filter {
  const build = builderFor(facet.key, criteria);
  if (build) return build(facet, values, criteria);
  const options = Object.entries(values).map(
    ([value, count]) => new FilterOption(isHybris ? value.trim() : value, titleOf(value, facet), count ?? 0),
  );
  if (ConfigHelper.isSortInFiltersEnabled()) sortFacetFilters(facet, options, isOfCategory);
  else if (!isMapped(criteria)) options.sort(byCount);
  return new Filter(facet.key, facet.title, getTypeForFilter(facet.key), options, facet.maxThreshold);
}
