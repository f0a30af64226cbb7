import { createAction } from '@reduxjs/toolkit';
import type { ActiveFacet } from '@/models/FilterKeys';
import { ObjectMapper } from '@/models/ObjectMapper';
import type { SearchResponse } from '../models/SearchResponse';
import type { StoredCriteria } from './SearchState';

const PREFIX = 'Search/';

const action = <Payload>(name: string) => createAction<Payload>(PREFIX + name);

interface FilterChange {
  filter: ActiveFacet;
  stack: string;
  /** Prices are chosen in bands instead of as one range. */
  arePriceBands?: boolean;
}

const filterChange = (name: string) =>
  createAction(PREFIX + name, (filter: ActiveFacet, stack: string, arePriceBands?: boolean) => ({
    payload: { filter, stack, arePriceBands } as FilterChange,
  }));

/** Changes to a listing's search. `stack` is the listing's key in the store. */
export const SearchActions = {
  /** Starts refining. The active choices become the edited ones. */
  refineInit: action<string>('REFINE_INIT'),
  addFilter: filterChange('ADD_FILTER'),
  removeFilter: filterChange('REMOVE_FILTER'),
  clearFacetFilters: createAction(`${PREFIX}CLEAR_FACET_FILTERS`, (key: string, stack: string) => ({
    payload: { key, stack },
  })),
  clearAllFilters: action<string>('CLEAR_ALL_FILTERS'),
  /** Adds filters that apply at once. */
  addMultipleFilters: createAction(
    `${PREFIX}ADD_MULTIPLE_FILTERS`,
    (filters: readonly ActiveFacet[], stack: string) => ({ payload: { filters: [...filters], stack } }),
  ),
  /** Ends refining: the edited choices are in force. */
  applyFilter: action<string>('APPLY_FILTERS'),

  refineSearch: action<string>('REFINE_SEARCH'),
  refineSearchSuccess: createAction(
    `${PREFIX}REFINE_SEARCH_SUCCESS`,
    ({ facets, totalHits }: Pick<SearchResponse, 'facets' | 'totalHits'>, stack: string) => ({
      payload: { facets: facets.map(ObjectMapper.serialize), totalHits, stack },
    }),
  ),
  refineSearchFailure: action<{ message: string; stack: string }>('REFINE_SEARCH_FAILURE'),

  updateSearchCriteria: createAction(
    `${PREFIX}UPDATE_SEARCH_CRITERIA`,
    (searchCriteria: StoredCriteria, stack: string) => ({ payload: { searchCriteria, stack } }),
  ),
  copySearchData: createAction(`${PREFIX}COPY_SEARCH_DATA`, (fromStack: string, toStack: string) => ({
    payload: { fromStack, toStack },
  })),
};
