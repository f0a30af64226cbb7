import { SearchActions } from '@/features/search/state/SearchActions';
import type { ActiveFacet } from '@/models/FilterKeys';
import { StoreProviderService } from '@/store/StoreProviderService';
import { searchKeyBelow } from './searchKeys';

/** Fills the search of a category's listing with the filters of the one that leads to it. Gives its key. */
export function prepareCategory(stack: string, facet: ActiveFacet): string {
  const { dispatch } = StoreProviderService.getStore();
  const below = searchKeyBelow(stack, facet.value);
  dispatch(SearchActions.copySearchData(stack, below));
  dispatch(SearchActions.refineInit(below));
  dispatch(SearchActions.addFilter(facet, below));
  dispatch(SearchActions.applyFilter(below));
  return below;
}
