import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { isCategoryFacet } from '../facetRules';
import { isMapped } from '../isMapped';

/** The label of an option is also its value. */
function generateNewArrivalData(): FilterOption[] {
  const { enableNewArrivalFilter, showNumberOfDaysOptions } = ConfigHelper.newArrivalFilterConfigInfo();
  if (!enableNewArrivalFilter) return [];
  return [...showNumberOfDaysOptions]
    .sort((one, other) => one.value - other.value)
    .map(({ titleEn, titleAr }) => (I18nService.isRTL ? titleAr : titleEn))
    .map((label) => new FilterOption(label, label, 0));
}

/** The filter for new products, which the index lacks. It follows the brands. */
export function getNewArrivalsFilter(filters: readonly Filter[], criteria: SearchCriteria): Filter[] {
  const options = generateNewArrivalData();
  if (isMapped(criteria) || options.length === 0) return [...filters];
  const title = I18nService.t('common:newArrivals');
  const arrivals = new Filter(FilterKeys.newArrivals, title, FilterType.Single, options);
  const isHead = ({ key }: Filter) => key === FilterKeys.Sort || isCategoryFacet(key);
  const brandKey = I18nService.isRTL ? FilterKeys.brandAr : FilterKeys.brandEn;
  const isBrand = ({ key }: Filter) => key === brandKey;
  return [
    ...filters.filter(isHead),
    ...filters.filter(isBrand),
    arrivals,
    ...filters.filter((filter) => !isHead(filter) && !isBrand(filter)),
  ];
}
