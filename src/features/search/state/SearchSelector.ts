import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { type AnyFilter, type Filter, readFilter } from '../models/Filter';
import { facetsOf, isAmong, isChoiceOf } from '../services/facetChoices';
import { isCategoryFacet, isOrderOrCategory } from '../services/facetRules';
import { type FilterRecord, freshSearch, type OpenSearch, type SearchState } from './SearchState';

interface State {
  search: SearchState;
}

const emptySearch = freshSearch();
const searchOf = ({ search }: State, searchKey: string): OpenSearch => search.byKey[searchKey] ?? emptySearch;

/** Marks the active choices in new filters. */
function markActiveOptions(filters: readonly AnyFilter[], active: readonly ActiveFacet[]): void {
  for (const { key, options } of filters.flatMap(facetsOf)) {
    const activeChoices = active.filter((facet) => facet.key === key);
    for (const option of options) {
      if (activeChoices.some((facet) => isChoiceOf(facet, option))) option.isActive = true;
    }
  }
}

const readFilters = createSelector(
  (filters: FilterRecord[]) => filters,
  (_: FilterRecord[], active: readonly ActiveFacet[]) => active,
  (records, active) => {
    const hidden = ConfigHelper.getInvisibleFilters();
    const filters = records.filter(({ key }) => !hidden.includes(key)).map(readFilter);
    markActiveOptions(filters, active);
    return filters;
  },
);

/** The facets with the current choices marked. They are shared: change a copy. */
function getFilters(state: State, searchKey: string): AnyFilter[] {
  const { facets, active } = searchOf(state, searchKey);
  return readFilters(facets, active);
}

const getCategoryFilter = (state: State, searchKey: string): Filter | undefined =>
  getFilters(state, searchKey).find(({ key }) => isCategoryFacet(key)) as Filter | undefined;

/** True when the shopper has set filters: those that the listing opened with cannot be cleared. */
function canClear(state: State, searchKey: string): boolean {
  const { active, searchCriteria } = searchOf(state, searchKey);
  return active.some((facet) => !isOrderOrCategory(facet) && !isAmong(facet, searchCriteria.facets ?? []));
}

export const SearchSelector = {
  canClear,
  getSearchCriteria: (state: State, searchKey: string) => searchOf(state, searchKey).searchCriteria,
  getActiveFilters: (state: State, searchKey: string) => searchOf(state, searchKey).active,
  getFilters,
  /** Categories that can be opened from the listing. */
  getCategoryFilter,
  getHitCount: (state: State, searchKey: string) => searchOf(state, searchKey).totalHits,
  isOutdated: (state: State, searchKey: string) => searchOf(state, searchKey).isOutdated,
  getCountError: (state: State, searchKey: string) => searchOf(state, searchKey).error,
};
