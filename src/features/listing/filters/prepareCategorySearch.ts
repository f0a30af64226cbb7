import { SearchActions } from '@/features/search/state/SearchActions';
import type { ActiveFacet } from '@/models/FilterKeys';
import { dispatch } from '@/store/dispatch';
import { searchKeyBelow } from './searchKeys';

/** Prepares the search for a category's listing, with the filters of the current one. Returns its key. */
export function prepareCategorySearch(searchKey: string, facet: ActiveFacet): string {
  const categoryKey = searchKeyBelow(searchKey, facet.value);
  dispatch(SearchActions.copySearchData(searchKey, categoryKey));
  dispatch(SearchActions.addFilter(facet, categoryKey));
  return categoryKey;
}
