import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import type { FilterText, SearchCriteria } from '../models/SearchCriteria';
import { getDefaultNumericFilters, getDefaultTagFilters } from './defaultFilters';
import { categoryFacetKey, getTypeForFilter, isSizeSystem, sentRange } from './facetRules';
import { isMapped } from './isMapped';

/** The shopper's choices in the filters of the search index. */

const DAY = 86_400_000;

export type FacetFilterMap = Partial<Record<string, string[]>>;

export const hasPriceBands = ({ isFilterRevampExpActive }: SearchCriteria): boolean =>
  isHybris ? Boolean(isFilterRevampExpActive) : ConfigHelper.isFilterRevampEnabled();

/** New arrivals are chosen by their label; the days behind it end last midnight. */
function newArrivals(label: string, criteria: SearchCriteria): string[] {
  const { showNumberOfDaysOptions } = ConfigHelper.newArrivalFilterConfigInfo();
  const option = showNumberOfDaysOptions.find(
    ({ titleEn, titleAr }) => label === (I18nService.isRTL ? titleAr : titleEn),
  );
  if (!option) return [];
  if (isMapped(criteria)) return [`onlineDate: ${option.value}`];
  const midnight = new Date().setHours(0, 0, 0, 0);
  return [`onlineDate: ${midnight - option.value * DAY} TO ${midnight}`];
}

/** Choices that are compared as numbers; undefined for those that are not. */
function numbersOf({ key, value }: ActiveFacet, criteria: SearchCriteria): string[] | undefined {
  if (key === FilterKeys.Price) return [`price:${sentRange(value)}`];
  if (key === FilterKeys.Discount) return [sentRange(value)];
  if (isHybris && key.includes(FilterKeys.brOnlineDays)) return [`${key}:${value}`];
  if (key === FilterKeys.newArrivals) {
    const isOffered = isHybris || ConfigHelper.newArrivalFilterConfigInfo().enableNewArrivalFilter;
    return isOffered ? newArrivals(value, criteria) : undefined;
  }
  // The value of `sizeRank` begins with its comparison: ">=3".
  return key === FilterKeys.SizeRank ? [`${FilterKeys.SizeRank}${value}`] : undefined;
}

function extractFiltersFromRequest(criteria: SearchCriteria) {
  const { facets = [], language } = criteria;
  const numericFilters: FilterText[] = [];
  const facetFilters: FacetFilterMap = {};
  const bands = new Set<string>();

  for (const facet of facets) {
    const { key, value } = facet;
    if (key === FilterKeys.Sort || key === categoryFacetKey(language)) continue;
    const numbers = numbersOf(facet, criteria);
    if (numbers && key === FilterKeys.Price && hasPriceBands(criteria))
      for (const band of numbers) bands.add(band);
    else if (numbers) numericFilters.push(...numbers);
    else if (getTypeForFilter(key) === FilterType.Single) facetFilters[key] = [value];
    else facetFilters[key] = [...(facetFilters[key] ?? []), value];
  }
  if (bands.size > 0) numericFilters.push([...bands]);
  return { numericFilters, facetFilters };
}

/**
 * Groups the active facets, with alternatives together: nothing has both the sizes "L" and "40", so a shopper who
 * selects both wants either.
 */
export function chosenFacets(map: FacetFilterMap): string[][] {
  const keys = Object.keys(map);
  const sizes = keys.filter(isSizeSystem);
  return keys
    .filter((key) => !sizes.includes(key) || key === sizes[0])
    .map((key) => (key === sizes[0] ? sizes : [key]));
}

/** One group of alternatives for each facet. */
export const createFiltersFromMap = (map: FacetFilterMap): string[][] =>
  chosenFacets(map).map((keys) => keys.flatMap((key) => (map[key] ?? []).map((value) => `${key}:${value}`)));

/** The defaults first: a listing without choices still has a lowest price. */
export function getSearchFilters(criteria: SearchCriteria) {
  const { numericFilters, facetFilters } = extractFiltersFromRequest(criteria);
  return {
    facetFiltersMap: facetFilters,
    numericFilters: [...getDefaultNumericFilters(), ...numericFilters],
    tagFilters: getDefaultTagFilters(criteria),
  };
}
