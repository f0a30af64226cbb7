import { createAction } from '@reduxjs/toolkit';
import type { ActiveFacet } from '@/models/FilterKeys';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { SearchResponse } from '../models/SearchResponse';
import type { StoredCriteria } from './SearchState';

const PREFIX = 'Search/';

const names = <const Name extends string>(...list: Name[]) =>
  Object.fromEntries(list.map((name) => [name, PREFIX + name])) as Record<Name, string>;

export const SearchActionTypes = {
  REFINE: names(
    'REFINE_INIT',
    'ADD_FILTER',
    'REMOVE_FILTER',
    'CLEAR_FACET_FILTERS',
    'CLEAR_ALL_FILTERS',
    'ADD_MULTIPLE_FILTERS',
    'APPLY_FILTERS',
    'REFINE_SEARCH',
    'REFINE_SEARCH_SUCCESS',
    'REFINE_SEARCH_FAILURE',
  ),
  SEARCH: names('UPDATE_SEARCH_CRITERIA', 'COPY_SEARCH_DATA'),
} as const;

const { REFINE, SEARCH } = SearchActionTypes;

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
  refineInit: createAction<string>(REFINE.REFINE_INIT),
  addFilter: filterChange(REFINE.ADD_FILTER),
  removeFilter: filterChange(REFINE.REMOVE_FILTER),
  clearFacetFilters: createAction(REFINE.CLEAR_FACET_FILTERS, (key: string, stack: string) => ({
    payload: { key, stack },
  })),
  clearAllFilters: createAction<string>(REFINE.CLEAR_ALL_FILTERS),
  /** Adds filters that apply at once. */
  addMultipleFilters: createAction(
    REFINE.ADD_MULTIPLE_FILTERS,
    (filters: readonly ActiveFacet[], stack: string) => ({ payload: { filters: [...filters], stack } }),
  ),
  /** Ends refining: the edited choices are in force. */
  applyFilter: createAction<string>(REFINE.APPLY_FILTERS),

  refineSearch: createAction<string>(REFINE.REFINE_SEARCH),
  refineSearchSuccess: createAction(
    REFINE.REFINE_SEARCH_SUCCESS,
    ({ facets, totalHits }: Pick<SearchResponse, 'facets' | 'totalHits'>, stack: string) => ({
      payload: { facets: facets.map(ObjectMapper.serialize), totalHits, stack },
    }),
  ),
  refineSearchFailure: (message: string, stack: string) => ({
    type: REFINE.REFINE_SEARCH_FAILURE,
    error: { message, stack },
  }),

  updateSearchCriteria: createAction(
    SEARCH.UPDATE_SEARCH_CRITERIA,
    (searchCriteria: StoredCriteria, stack: string) => ({ payload: { searchCriteria, stack } }),
  ),
  copySearchData: createAction(SEARCH.COPY_SEARCH_DATA, (fromStack: string, toStack: string) => ({
    payload: { fromStack, toStack },
  })),
};
