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
function restoreOpeningFilters({ refine, searchCriteria }: OpenSearch): void {
  const keptFilters = refine.editedFilters.filter(
    ({ key }) => key === FilterKeys.Sort || isCategoryFacet(key),
  );
  const openingFilters = searchCriteria.facets ?? [];
  const isKept = (key: string) => keptFilters.some((filter) => filter.key === key);
  refine.editedFilters = [...openingFilters.filter(({ key }) => !isKept(key)), ...keptFilters];
}

type Filters = ActiveFacet[];

/** Index of the filter to remove; -1 if there is none. */
function findFilterIndex(filters: Filters, { key, value }: ActiveFacet, arePriceBands?: boolean): number {
  if (getTypeForFilter(key, arePriceBands) !== FilterType.Multiple)
    return filters.findIndex((filter) => filter.key === key);
  const hasKey = filters.some((filter) => filter.key === key);
  // Links write some facets under another key than the index; then only the value is compared.
  return filters.findIndex((filter) => filter.value === value && (!hasKey || filter.key === key));
}

function removeFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const place = findFilterIndex(filters, filter, arePriceBands);
  return filters.filter((_, at) => at !== place);
}

function addFilter(filters: Filters, filter: ActiveFacet, arePriceBands?: boolean): Filters {
  const isOneOfSeveral = getTypeForFilter(filter.key, arePriceBands) === FilterType.Multiple;
  return [...(isOneOfSeveral ? filters : removeFilter(filters, filter)), filter];
}

export const searchReducer = createReducer(initialSearchState, (builder) => {
  builder
    .addCase(SearchActions.startRefining, (state, { payload }) => {
      const { refine } = searchOf(state, payload);
      refine.editedFilters = refine.appliedFilters;
    })
    .addCase(SearchActions.applyEditedFilters, (state, { payload }) => {
      const { refine, loaders } = searchOf(state, payload);
      refine.appliedFilters = refine.editedFilters;
      // Ends with the listing's next answer.
      loaders.refine = true;
    })
    .addCase(SearchActions.addFilter, (state, { payload }) => {
      const { filter, searchKey, arePriceBands } = payload;
      const { refine } = searchOf(state, searchKey);
      refine.editedFilters = addFilter(refine.editedFilters, filter, arePriceBands);
    })
    .addCase(SearchActions.removeFilter, (state, { payload: { filter, searchKey, arePriceBands } }) => {
      const { refine } = searchOf(state, searchKey);
      refine.editedFilters = removeFilter(refine.editedFilters, filter, arePriceBands);
    })
    .addCase(SearchActions.clearFacetFilters, (state, { payload: { key, searchKey } }) => {
      const { refine } = searchOf(state, searchKey);
      refine.editedFilters = refine.editedFilters.filter((filter) => filter.key !== key);
    })
    .addCase(SearchActions.clearAllFilters, (state, { payload }) =>
      restoreOpeningFilters(searchOf(state, payload)),
    )
    .addCase(SearchActions.addAppliedFilters, (state, { payload: { filters, searchKey } }) => {
      searchOf(state, searchKey).refine.appliedFilters.push(...filters);
    });

  builder
    .addCase(SearchActions.countProducts, (state, { payload }) => {
      const { loaders, error } = searchOf(state, payload);
      loaders.refine = true;
      error.refine = '';
    })
    .addCase(SearchActions.storeFacets, (state, { payload }) => {
      const { refine, loaders, error } = searchOf(state, payload.searchKey);
      const facets = payload.facets as unknown as FilterRecord[];
      refine.filters = mergeRangeFacets(refine, facets);
      refine.countedFilters = refine.editedFilters;
      refine.totalHits = payload.totalHits;
      loaders.refine = false;
      error.refine = '';
    })
    .addCase(SearchActions.failCount, (state, { payload: { message, searchKey } }) => {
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
