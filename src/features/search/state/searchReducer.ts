import { createReducer } from '@reduxjs/toolkit';
import { type ActiveFacet, FilterType } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { isOrderOrCategory, removeOwnCategory } from '../services/facetRules';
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

/** Changes the current choices. Their facets then have to be counted again. */
function choose(state: SearchState, searchKey: string, change: (active: Filters) => Filters): void {
  const search = searchOf(state, searchKey);
  search.active = change(search.active);
  search.isOutdated = true;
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
    .addCase(SearchActions.addFilter, (state, { payload: { filter, searchKey, arePriceBands } }) =>
      choose(state, searchKey, (active) => addFilter(active, filter, arePriceBands)),
    )
    .addCase(SearchActions.removeFilter, (state, { payload: { filter, searchKey, arePriceBands } }) =>
      choose(state, searchKey, (active) => removeFilter(active, filter, arePriceBands)),
    )
    .addCase(SearchActions.clearFacetFilters, (state, { payload: { key, searchKey } }) =>
      choose(state, searchKey, (active) => active.filter((filter) => filter.key !== key)),
    )
    // The listing's first filters return, so that a brand's listing keeps its brand. Order and category stay.
    .addCase(SearchActions.clearAllFilters, (state, { payload }) =>
      choose(state, payload, (active) => {
        const keptFilters = active.filter(isOrderOrCategory);
        const openingFilters = searchOf(state, payload).searchCriteria.facets ?? [];
        const isKept = (key: string) => keptFilters.some((filter) => filter.key === key);
        return [...openingFilters.filter(({ key }) => !isKept(key)), ...keptFilters];
      }),
    );

  builder
    .addCase(SearchActions.countProducts, (state, { payload }) => {
      Object.assign(searchOf(state, payload), { isOutdated: true, error: '' });
    })
    .addCase(SearchActions.storeFacets, (state, { payload: { facets, totalHits, searchKey } }) => {
      const search = searchOf(state, searchKey);
      search.facets = mergeRangeFacets(search, facets as unknown as FilterRecord[]);
      search.countedFilters = search.active;
      Object.assign(search, { totalHits, isOutdated: false, error: '' });
    })
    .addCase(SearchActions.failCount, (state, { payload: { message, searchKey } }) => {
      searchOf(state, searchKey).error = message;
    });

  builder
    .addCase(SearchActions.updateSearchCriteria, (state, { payload: { searchCriteria, searchKey } }) => {
      const active = removeOwnCategory(searchCriteria.facets ?? [], searchCriteria.categoryId);
      const ownCriteria = { ...searchCriteria, facets: active };
      Object.assign(searchOf(state, searchKey), { searchCriteria: ownCriteria, active });
    })
    .addCase(SearchActions.copySearchData, (state, { payload: { fromKey, toKey } }) => {
      state.byKey[toKey] = state.byKey[fromKey] ?? freshSearch();
    })
    .addCase(CommonActions.forgetSearch, (state, { payload }) => {
      delete state.byKey[payload];
    });
});
