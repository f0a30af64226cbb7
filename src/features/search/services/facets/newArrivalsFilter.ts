import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import type { FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { isOrderOrCategory } from '../facetRules';
import { usesMapper } from '../usesMapper';
import type { AllowedFacet } from './allowedFacets';

const DAY = 86_400_000;

/** New arrivals are chosen by their label; the days behind it end last midnight. */
export function createArrivalsCondition(label: string, criteria: SearchCriteria): string[] | undefined {
  const { enableNewArrivalFilter, showNumberOfDaysOptions } = ConfigHelper.newArrivalFilterConfigInfo();
  if (!isHybris && !enableNewArrivalFilter) return undefined;
  const option = showNumberOfDaysOptions.find(
    ({ titleEn, titleAr }) => label === (I18nService.isRTL ? titleAr : titleEn),
  );
  if (!option) return [];
  if (usesMapper(criteria)) return [`onlineDate: ${option.value}`];
  const midnight = new Date().setHours(0, 0, 0, 0);
  return [`onlineDate: ${midnight - option.value * DAY} TO ${midnight}`];
}

/** Turns the days since arrival, which the mapper counts, into choices. */
export function createDaysFilter(
  { key }: AllowedFacet,
  values: FacetCounts,
  criteria?: SearchCriteria,
): Filter | undefined {
  if (!usesMapper(criteria)) return undefined;
  const options = Object.entries(values).flatMap(([value, count = 0]) => {
    if (value === '*' || count <= 0) return [];
    const numberOfDays = Math.round(Number(value));
    const title = I18nService.t('discovery:blrWithinDays', { count: numberOfDays });
    return [new FilterOption(String(numberOfDays), title, count)];
  });
  return new Filter(key, I18nService.t('common:newArrivals'), FilterType.Single, options);
}

/** The label of an option is also its value. */
function createArrivalOptions(): FilterOption[] {
  const { enableNewArrivalFilter, showNumberOfDaysOptions } = ConfigHelper.newArrivalFilterConfigInfo();
  if (!enableNewArrivalFilter) return [];
  return [...showNumberOfDaysOptions]
    .sort((one, other) => one.value - other.value)
    .map(({ titleEn, titleAr }) => (I18nService.isRTL ? titleAr : titleEn))
    .map((label) => new FilterOption(label, label, 0));
}

/** The filter for new products, which the index lacks. It follows the brands. */
export function addNewArrivalsFilter(filters: readonly Filter[], criteria: SearchCriteria): Filter[] {
  const options = createArrivalOptions();
  if (usesMapper(criteria) || options.length === 0) return [...filters];
  const title = I18nService.t('common:newArrivals');
  const arrivals = new Filter(FilterKeys.newArrivals, title, FilterType.Single, options);
  const brandKey = I18nService.isRTL ? FilterKeys.brandAr : FilterKeys.brandEn;
  const isBrand = ({ key }: Filter) => key === brandKey;
  return [
    ...filters.filter(isOrderOrCategory),
    ...filters.filter(isBrand),
    arrivals,
    ...filters.filter((filter) => !isOrderOrCategory(filter) && !isBrand(filter)),
  ];
}
