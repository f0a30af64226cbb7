import { createAction } from '@reduxjs/toolkit';
import type { ActiveFacet } from '@/models/FilterKeys';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { SearchResponse } from '../models/SearchResponse';
import type { StoredCriteria } from './SearchState';

const PREFIX = 'Search/';

interface FilterChange {
  filter: ActiveFacet;
  stack: string;
  /** Prices are chosen in bands instead of as one range. */
  arePriceBands?: boolean;
}

const filterChange = (type: string) =>
  createAction(type, (filter: ActiveFacet, stack: string, arePriceBands?: boolean) => ({
    payload: { filter, stack, arePriceBands } as FilterChange,
  }));

/** Changes to a listing's search. `stack` is the listing's key in the store. */
export const SearchActions = {
  /** Starts refining. The active choices become the edited ones. */
  refineInit: createAction<string>(`${PREFIX}REFINE_INIT`),
  addFilter: filterChange(`${PREFIX}ADD_FILTER`),
  removeFilter: filterChange(`${PREFIX}REMOVE_FILTER`),
  clearFacetFilters: createAction(`${PREFIX}CLEAR_FACET_FILTERS`, (key: string, stack: string) => ({
    payload: { key, stack },
  })),
  clearAllFilters: createAction<string>(`${PREFIX}CLEAR_ALL_FILTERS`),
  /** Adds filters that apply at once. */
  addMultipleFilters: createAction(
    `${PREFIX}ADD_MULTIPLE_FILTERS`,
    (filters: readonly ActiveFacet[], stack: string) => ({ payload: { filters: [...filters], stack } }),
  ),
  /** Ends refining: the edited choices are in force. */
  applyFilter: createAction<string>(`${PREFIX}APPLY_FILTERS`),

  refineSearch: createAction<string>(`${PREFIX}REFINE_SEARCH`),
  refineSearchSuccess: createAction(
    `${PREFIX}REFINE_SEARCH_SUCCESS`,
    ({ facets, totalHits }: Pick<SearchResponse, 'facets' | 'totalHits'>, stack: string) => ({
      payload: { facets: facets.map(ObjectMapper.serialize), totalHits, stack },
    }),
  ),
  refineSearchFailure: createAction(`${PREFIX}REFINE_SEARCH_FAILURE`, (message: string, stack: string) => ({
    payload: { message, stack },
  })),

  updateSearchCriteria: createAction(
    `${PREFIX}UPDATE_SEARCH_CRITERIA`,
    (searchCriteria: StoredCriteria, stack: string) => ({ payload: { searchCriteria, stack } }),
  ),
  copySearchData: createAction(`${PREFIX}COPY_SEARCH_DATA`, (fromStack: string, toStack: string) => ({
    payload: { fromStack, toStack },
  })),
};
