import { createReducer } from '@reduxjs/toolkit';
import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { isCategoryFacet } from '../services/facetRules';
import { getTypeForFilter } from '../services/filterKinds';
import { mergeRangeFacets } from './mergeRangeFacets';
import { SearchActions } from './SearchActions';
import {
  type FilterRecord,
  freshSearch,
  initialSearchState,
  type OpenSearch,
  type SearchState,
} from './SearchState';

/** The listing's entry, made with its first action. */
function searchOf(state: SearchState, searchKey: string): OpenSearch {
  state.byKey[searchKey] ??= freshSearch();
  return state.byKey[searchKey];
}

/** Restores the listing's first filters, so that a brand's listing keeps its brand. Order and category stay. */
function clearAll({ refine, searchCriteria }: OpenSearch): void {
  const keptFilters = refine.refineActiveFilters.filter(
    ({ key }) => key === FilterKeys.Sort || isCategoryFacet(key),
  );
  const openingFilters = searchCriteria.facets ?? [];
  const isKept = (key: string) => keptFilters.some((filter) => filter.key === key);
  refine.refineActiveFilters = [...openingFilters.filter(({ key }) => !isKept(key)), ...keptFilters];
}

type Filters = ActiveFacet[];

/** Index of the filter to remove; -1 if there is none. */
function placeOf(filters: Filters, { key, value }: ActiveFacet, arePriceBands?: boolean): number {
  if (getTypeForFilter(key, arePriceBands) !== FilterType.Multiple)
    return filters.findIndex((filter) => filter.key === key);
  const hasKey = filters.some((filter) => filter.key === key);
  // Links write some facets under another key than the index; then only the value is compared.
  return filters.findIndex((filter) => filter.value === value && (!hasKey || filter.key === key));
}

function removeFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const place = placeOf(filters, filter, arePriceBands);
  return filters.filter((_, at) => at !== place);
}

function addFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const isOneOfSeveral = getTypeForFilter(filter.key, arePriceBands) === FilterType.Multiple;
  return [...(isOneOfSeveral ? filters : removeFilter(filters, filter)), filter];
}

export const searchReducer = createReducer(initialSearchState, (builder) => {
  builder
    .addCase(SearchActions.refineInit, (state, { payload }) => {
      const { refine } = searchOf(state, payload);
      refine.refineActiveFilters = refine.searchActiveFilters;
    })
    .addCase(SearchActions.applyFilter, (state, { payload }) => {
      const { refine, loaders } = searchOf(state, payload);
      refine.searchActiveFilters = refine.refineActiveFilters;
      // Ends with the listing's next answer.
      loaders.refine = true;
    })
    .addCase(SearchActions.addFilter, (state, { payload }) => {
      const { filter, searchKey, arePriceBands } = payload;
      const { refine } = searchOf(state, searchKey);
      refine.refineActiveFilters = addFilter(refine.refineActiveFilters, filter, arePriceBands);
    })
    .addCase(SearchActions.removeFilter, (state, { payload: { filter, searchKey, arePriceBands } }) => {
      const { refine } = searchOf(state, searchKey);
      refine.refineActiveFilters = removeFilter(refine.refineActiveFilters, filter, arePriceBands);
    })
    .addCase(SearchActions.clearFacetFilters, (state, { payload: { key, searchKey } }) => {
      const { refine } = searchOf(state, searchKey);
      refine.refineActiveFilters = refine.refineActiveFilters.filter((filter) => filter.key !== key);
    })
    .addCase(SearchActions.clearAllFilters, (state, { payload }) => clearAll(searchOf(state, payload)))
    .addCase(SearchActions.addMultipleFilters, (state, { payload: { filters, searchKey } }) => {
      searchOf(state, searchKey).refine.searchActiveFilters.push(...filters);
    });

  builder
    .addCase(SearchActions.refineSearch, (state, { payload }) => {
      const { loaders, error } = searchOf(state, payload);
      loaders.refine = true;
      error.refine = '';
    })
    .addCase(SearchActions.refineSearchSuccess, (state, { payload }) => {
      const { refine, loaders, error } = searchOf(state, payload.searchKey);
      const facets = payload.facets as unknown as FilterRecord[];
      refine.filters = mergeRangeFacets(refine, facets);
      refine.countedFilters = refine.refineActiveFilters;
      refine.totalHits = payload.totalHits;
      loaders.refine = false;
      error.refine = '';
    })
    .addCase(SearchActions.refineSearchFailure, (state, { payload: { message, searchKey } }) => {
      const { loaders, error } = searchOf(state, searchKey);
      loaders.refine = false;
      error.refine = message;
    });

  builder
    .addCase(SearchActions.updateSearchCriteria, (state, { payload: { searchCriteria, searchKey } }) => {
      searchOf(state, searchKey).searchCriteria = searchCriteria;
    })
    .addCase(SearchActions.copySearchData, (state, { payload: { fromKey, toKey } }) => {
      state.byKey[toKey] = state.byKey[fromKey] ?? freshSearch();
    })
    .addCase(CommonActions.forgetSearch, (state, { payload }) => {
      delete state.byKey[payload];
    });
});
