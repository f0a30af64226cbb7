import { createReducer } from '@reduxjs/toolkit';
import { FilterKeys } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { getTypeForFilter, isCategoryFacet } from '../services/facetRules';
import { mergeRangeFacets } from './mergeRangeFacets';
import { SearchActions } from './SearchActions';
import { SearchHelper } from './SearchHelper';
import {
  type FilterRecord,
  freshStackState,
  initialSearchState,
  type SearchState,
  type StackState,
} from './SearchState';

/** The listing's entry, made with its first action. */
function stackOf(state: SearchState, stack: string): StackState {
  state.byStack[stack] ??= freshStackState();
  return state.byStack[stack];
}

/** Restores the listing's first filters, so that a brand's listing keeps its brand. Order and category stay. */
function clearAll({ refine, searchCriteria }: StackState): void {
  const kept = refine.refineActiveFilters.filter(
    ({ key }) => key === FilterKeys.Sort || isCategoryFacet(key),
  );
  const own = searchCriteria.facets ?? [];
  const isKept = (key: string) => kept.some((filter) => filter.key === key);
  refine.refineActiveFilters = [...own.filter(({ key }) => !isKept(key)), ...kept];
}

const { addFilter, removeFilter, clearFacetFilters } = SearchHelper;

export const searchReducer = createReducer(initialSearchState, (builder) => {
  builder
    .addCase(SearchActions.refineInit, (state, { payload }) => {
      const { refine } = stackOf(state, payload);
      refine.refineActiveFilters = refine.searchActiveFilters;
    })
    .addCase(SearchActions.applyFilter, (state, { payload }) => {
      const { refine, loaders } = stackOf(state, payload);
      refine.searchActiveFilters = refine.refineActiveFilters;
      // Their products come with the listing's next answer.
      loaders.refine = true;
    })
    .addCase(SearchActions.addFilter, (state, { payload }) => {
      const { filter, stack, arePriceBands } = payload;
      const { refine } = stackOf(state, stack);
      refine.refineActiveFilters = addFilter(refine.refineActiveFilters, filter, arePriceBands);
    })
    .addCase(SearchActions.removeFilter, (state, { payload: { filter, stack, arePriceBands } }) => {
      const { refine } = stackOf(state, stack);
      const type = getTypeForFilter(filter.key, arePriceBands);
      refine.refineActiveFilters = removeFilter([...refine.refineActiveFilters], filter, type, arePriceBands);
    })
    .addCase(SearchActions.clearFacetFilters, (state, { payload: { key, stack } }) => {
      const { refine } = stackOf(state, stack);
      refine.refineActiveFilters = clearFacetFilters(refine.refineActiveFilters, key);
    })
    .addCase(SearchActions.clearAllFilters, (state, { payload }) => clearAll(stackOf(state, payload)))
    .addCase(SearchActions.addMultipleFilters, (state, { payload: { filters, stack } }) => {
      stackOf(state, stack).refine.searchActiveFilters.push(...filters);
    });

  builder
    .addCase(SearchActions.refineSearch, (state, { payload }) => {
      const { loaders, error } = stackOf(state, payload);
      loaders.refine = true;
      error.refine = '';
    })
    .addCase(SearchActions.refineSearchSuccess, (state, { payload }) => {
      const { refine, loaders, error } = stackOf(state, payload.stack);
      const facets = payload.facets as unknown as FilterRecord[];
      refine.filters = mergeRangeFacets(refine, facets);
      refine.countedFilters = refine.refineActiveFilters;
      refine.totalHits = payload.totalHits;
      loaders.refine = false;
      error.refine = '';
    })
    .addCase(SearchActions.refineSearchFailure, (state, { payload: { message, stack } }) => {
      const { loaders, error } = stackOf(state, stack);
      loaders.refine = false;
      error.refine = message;
    });

  builder
    .addCase(SearchActions.updateSearchCriteria, (state, { payload: { searchCriteria, stack } }) => {
      stackOf(state, stack).searchCriteria = searchCriteria;
    })
    .addCase(SearchActions.copySearchData, (state, { payload: { fromStack, toStack } }) => {
      state.byStack[toStack] = state.byStack[fromStack] ?? freshStackState();
    })
    .addCase(CommonActions.resetSearchStackState, (state, { payload }) => {
      delete state.byStack[payload];
    });
});
