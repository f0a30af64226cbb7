import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { type AnyFilter, type Filter, readFilter } from '../models/Filter';
import { SearchButtonType } from '../models/SearchButtonType';
import { facetsOf, isAmong, isChoiceOf } from '../services/facetChoices';
import { getActiveFilterForFacet, isCategoryFacet } from '../services/facetRules';
import { type FilterRecord, freshStackState, type SearchState, type StackState } from './SearchState';

interface State {
  search: SearchState;
}

const missing = freshStackState();
const stackOf = ({ search }: State, stack: string): StackState => search.byStack[stack] ?? missing;

/** Marks the active choices in new filters. */
function setOptionIsActive(filters: readonly AnyFilter[], active: readonly ActiveFacet[]): void {
  for (const { key, options } of filters.flatMap(facetsOf)) {
    const chosen = getActiveFilterForFacet(active, key);
    for (const option of options) {
      if (chosen.some((facet) => isChoiceOf(facet, option))) option.isActive = true;
    }
  }
}

const readFilters = createSelector(
  (filters: FilterRecord[]) => filters,
  (_: FilterRecord[], active: readonly ActiveFacet[]) => active,
  (records, active) => {
    const hidden = ConfigHelper.getInvisibleFilters();
    const filters = records.filter(({ key }) => !hidden.includes(key)).map(readFilter);
    setOptionIsActive(filters, active);
    return filters;
  },
);

const onlyCategories = createSelector(
  (filters: AnyFilter[]) => filters,
  (filters) => filters.filter(({ key }) => isCategoryFacet(key)),
);

const getRefineActiveFilters = (state: State, stack: string) =>
  stackOf(state, stack).refine.refineActiveFilters;
const getSearchActiveFilters = (state: State, stack: string) =>
  stackOf(state, stack).refine.searchActiveFilters;

/** The facets with the edited choices marked. They are shared: change a copy. */
function getFilters(state: State, button: string, stack: string): AnyFilter[] {
  const { filters, refineActiveFilters } = stackOf(state, stack).refine;
  const all = readFilters(filters, refineActiveFilters);
  return button === SearchButtonType.category ? onlyCategories(all) : all;
}

const getCategoryFilter = (state: State, stack: string): Filter | undefined =>
  getFilters(state, SearchButtonType.category, stack)[0] as Filter | undefined;

/** True when the shopper has set filters: those that the listing opened with cannot be cleared. */
function canClear(state: State, stack: string): boolean {
  const { refine, searchCriteria } = stackOf(state, stack);
  return refine.refineActiveFilters.some(
    (facet) =>
      facet.key !== FilterKeys.Sort &&
      !isCategoryFacet(facet.key) &&
      !isAmong(facet, searchCriteria.facets ?? []),
  );
}

export const SearchSelector = {
  canClear,
  getSearchCriteria: (state: State, stack: string) => stackOf(state, stack).searchCriteria,
  getSearchActiveFilters,
  getRefineActiveFilters,
  getFilters,
  /** Categories that can be opened from the listing. */
  getCategoryFilter,
  getTotalHitsForRefine: (state: State, stack: string) => stackOf(state, stack).refine.totalHits,
  isRefining: (state: State, stack: string) => stackOf(state, stack).loaders.refine,
  hasRefineError: (state: State, stack: string) => stackOf(state, stack).error.refine,
};
