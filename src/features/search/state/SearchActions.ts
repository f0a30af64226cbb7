import { createAction } from '@reduxjs/toolkit';
import type { ActiveFacet } from '@/models/FilterKeys';
import { writeModel } from '@/models/model';
import type { SearchResponse } from '../models/SearchResponse';
import type { StoredCriteria } from './SearchState';

const PREFIX = 'Search/';

const action = <Payload>(name: string) => createAction<Payload>(PREFIX + name);

/** `arePriceBands` is set where prices are chosen in bands instead of as one range. */
const filterChange = (name: string) =>
  createAction(PREFIX + name, (filter: ActiveFacet, searchKey: string, arePriceBands?: boolean) => ({
    payload: { filter, searchKey, arePriceBands },
  }));

/** Changes to a listing's search. `searchKey` is its key in the store. */
export const SearchActions = {
  addFilter: filterChange('ADD_FILTER'),
  removeFilter: filterChange('REMOVE_FILTER'),
  clearFacetFilters: createAction(`${PREFIX}CLEAR_FACET_FILTERS`, (key: string, searchKey: string) => ({
    payload: { key, searchKey },
  })),
  clearAllFilters: action<string>('CLEAR_ALL_FILTERS'),

  countProducts: action<string>('REFINE_SEARCH'),
  /** Stores the facets and the number of products from a count, or from a listing's first page. */
  storeFacets: createAction(
    `${PREFIX}REFINE_SEARCH_SUCCESS`,
    ({ facets, totalHits }: Pick<SearchResponse, 'facets' | 'totalHits'>, searchKey: string) => ({
      payload: { facets: facets.map(writeModel), totalHits, searchKey },
    }),
  ),
  failCount: action<{ message: string; searchKey: string }>('REFINE_SEARCH_FAILURE'),

  /** Opens a search, with its filters as the first choices. */
  updateSearchCriteria: createAction(
    `${PREFIX}UPDATE_SEARCH_CRITERIA`,
    (searchCriteria: StoredCriteria, searchKey: string) => ({ payload: { searchCriteria, searchKey } }),
  ),
  copySearchData: createAction(`${PREFIX}COPY_SEARCH_DATA`, (fromKey: string, toKey: string) => ({
    payload: { fromKey, toKey },
  })),
};
