import { SearchActions } from '@/features/search/state/SearchActions';
import type { ActiveFacet } from '@/models/FilterKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { searchKeyBelow } from './searchKeys';

/** Prepares the search for a category's listing, with the filters of the current one. Returns its key. */
export function prepareCategory(searchKey: string, facet: ActiveFacet): string {
  const { dispatch } = StoreProviderService.getStore();
  const below = searchKeyBelow(searchKey, facet.value);
  dispatch(SearchActions.copySearchData(searchKey, below));
  dispatch(SearchActions.refineInit(below));
  dispatch(SearchActions.addFilter(facet, below));
  dispatch(SearchActions.applyFilter(below));
  return below;
}
