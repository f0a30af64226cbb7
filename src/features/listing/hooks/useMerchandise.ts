import { useEffect, useMemo } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Filter } from '@/features/search/models/Filter';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { type MerchandisedCategory, withMerchandise } from '../merchandise';

/** The categories to go on to, as merchandisers arrange them for a category without filters. */
export function useMerchandise(
  categories: Filter | undefined,
  category: string,
  active: readonly ActiveFacet[],
): Filter | undefined {
  const store = useStore<RootState>();
  const all = useSelector(SearchSelector.merchandisableCategories);
  const isOffered = !isHybris && ConfigHelper.showMerchandiseCategories();
  useEffect(() => {
    const known = SearchSelector.merchandisableCategories(store.getState());
    const isMissing = known !== null && Object.keys(known).length === 0;
    if (isOffered && isMissing) store.dispatch(SearchActions.getMerchandisableCategories());
  }, [store, isOffered]);
  const isFiltered = active.some(({ key }) => key !== FilterKeys.Sort && !isCategoryFacet(key));
  const own = isOffered && !isFiltered ? (all?.[category] as MerchandisedCategory | undefined) : undefined;
  return useMemo(() => withMerchandise(categories, own), [categories, own]);
}
