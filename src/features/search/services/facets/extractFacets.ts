/*
 * Turns a search answer into the list of filters for a listing. One function builds sort, category
 * and the allowed facets from the main result; the other takes such a list and exchanges filters
 * for those of the additional results. Both get their allowed facets from the same category
 * settings, which must therefore be the same in both calls. Filters without options survive the
 * first function and are removed at the end of the second.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys, FilterType } from '@/models/FilterKeys';
import { SortOrder, SortOrderDisplayNames, SortOrderDisplayNamesAr } from '@/models/SortOrder';
import { isHybris } from '@/root';
import type { AlgoliaAnswer, AlgoliaResult } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { filterKindOf } from '../filterKinds';
import { type AllowedFacet, getAllowedFacets } from './allowedFacets';
import { createCategoryFilter } from './categoryFilter';
import { createFilter } from './createFilter';

export function createSortFilter(hasBestSellers = ConfigHelper.isBestSellerEnabled()): Filter {
  // The names follow the language and not the layout direction.
  const names = ConfigHelper.getLanguage() === 'en' ? SortOrderDisplayNames : SortOrderDisplayNamesAr;
  const options = Object.values(SortOrder)
    .filter((order) => order !== SortOrder.BestSeller || hasBestSellers)
    .map((order) => new FilterOption(order, names[order], 0));
  return new Filter(FilterKeys.Sort, I18nService.t('discovery:sort'), FilterType.Single, options);
}

/** The filters of an answer: sort, category, then each allowed facet that has values. */
export function extractFacets(
  result: AlgoliaResult,
  categoryFacets: AllowedFacet[],
  criteria: SearchCriteria,
): Filter[] {
  const allowed = getAllowedFacets(categoryFacets);
  // Offered even where a category doesn't name them.
  const always: AllowedFacet[] = [{ key: FilterKeys.Price, title: '' }];
  if (!isHybris && result.facets_stats?.[FilterKeys.Discount])
    always.push({ key: FilterKeys.Discount, title: I18nService.t('discovery:percentageDiscount') });
  // A facet that the category lists itself is not added again, so it keeps its place and its title
  // there.
  const missing = always.filter(({ key }) => !allowed.some((facet) => facet.key === key));
  const filters = [...allowed, ...missing].flatMap((facet) => {
    const { buildRange } = filterKindOf(facet.key) ?? {};
    // Such kinds read the whole result instead of a list of values. When they return nothing, the
    // empty list makes the facet disappear.
    if (buildRange) return buildRange(result, criteria) ?? [];
    const values = result.facets?.[facet.key];
    // Whether the category named its facets decides where createFilter looks for exceptions to the
    // sort order.
    return values ? [createFilter(facet, values, categoryFacets.length > 0, criteria)] : [];
  });
  return [createSortFilter(), createCategoryFilter(result.facets, criteria), ...filters];
}

/**
 * Each additional result counts one facet as if nothing was chosen in it. These counts replace the main ones, so that
 * the other values stay available even when no product is left.
 */
export function mergeSearchFacets(
  filters: Filter[],
  answer: AlgoliaAnswer,
  categoryFacets: AllowedFacet[],
  criteria: SearchCriteria,
): Filter[] {
  // A copy, so that the caller's list stays unchanged.
  const mergedFilters = [...filters];
  const allowed = getAllowedFacets(categoryFacets);
  // The first result is the main answer, whose counts are already in the filters.
  for (const { facets = {} } of answer.results?.slice(1) ?? []) {
    for (const [name, values = {}] of Object.entries(facets)) {
      const facet = allowed.find(({ key }) => key === name);
      const place = mergedFilters.findIndex(({ key }) => key === name);
      if (!facet) continue;
      const filter = createFilter(facet, values, categoryFacets.length > 0, criteria);
      // Replacing in place keeps the order of the filters. A facet that the main answer had no
      // values for goes to the end.
      if (place < 0) mergedFilters.push(filter);
      else mergedFilters[place] = filter;
    }
  }
  // Has to wait until after the merge: a filter that is empty in the main answer may have been
  // filled by an additional one.
  return mergedFilters.filter(({ options }) => options.length > 0);
}
