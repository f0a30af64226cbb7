import { useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterGroup } from '@/features/search/models/Filter';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { type SizeMapping, sameSizes } from '../sizeMapping';
import type { FilterChange, RefineSession } from './useRefineSession';

/** Chooses, with a size, those that stand for it in other systems. Taking it back leaves them chosen. */
export function useSizeMapping(stack: string, { facets, active, change }: RefineSession) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [isKnown, setKnown] = useState(false);
  const [added, setAdded] = useState<readonly string[]>([]);
  const mapping = useSelector(SearchSelector.facetMapping) as SizeMapping;

  useEffect(() => {
    const state = store.getState();
    const { categoryId } = SearchSelector.getSearchCriteria(state, stack);
    if (!ConfigHelper.getMappingNumericFlag() || !categoryId) return;
    const chosen = SearchSelector.getSearchActiveFilters(state, stack).find(({ key }) =>
      isCategoryFacet(key),
    );
    let isOpen = true;
    const onCallBack = () => isOpen && setKnown(true);
    dispatch(SearchActions.getFacetMapping({ categoryCode: chosen?.value ?? categoryId, onCallBack }));
    return () => {
      isOpen = false;
    };
  }, [dispatch, store, stack]);

  return {
    /** Whether sizes were chosen that nobody pressed. */
    hasAdded: active.some(({ value }) => added.includes(value)),
    changeOne(one: FilterChange): void {
      const sizes = facets.find((facet) => facet instanceof FilterGroup);
      const isSize = sizes?.options.some(({ key }) => key === one.facet.key);
      if (!isKnown || !sizes || !isSize || !one.isAdded) {
        change([one]);
        return;
      }
      const more = sameSizes(one.facet.value, mapping, sizes).filter(
        (facet) => !active.some(({ key, value }) => key === facet.key && value === facet.value),
      );
      setAdded([...added, ...more.map(({ value }) => value)]);
      change([one, ...more.map((facet) => ({ facet, isAdded: true }))]);
    },
  };
}
