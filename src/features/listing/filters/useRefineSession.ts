import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import type { ActiveFacet } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { delayedChoice } from './delayedChoice';
import { createTrialKey } from './searchKeys';

export interface FilterChange {
  facet: ActiveFacet;
  isAdded: boolean;
  /** A price band: several can be chosen together. */
  isBand?: boolean;
}

/**
 * A listing's filters while they are being edited. Leaving without applying them changes nothing. `openTrial` is the
 * trial search of an earlier screen, which also removes it.
 */
export function useRefineSession(searchKey: string, openTrial?: string) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [trial] = useState(() => openTrial ?? createTrialKey(searchKey));

  useLayoutEffect(() => {
    if (openTrial) return;
    dispatch(SearchActions.copySearchData(searchKey, trial));
    // The listing may still wait for the products of the last choice.
    if (SearchSelector.isOutdated(store.getState(), trial)) dispatch(SearchActions.countProducts(trial));
    return () => {
      dispatch(CommonActions.forgetSearch(trial));
    };
  }, [dispatch, store, searchKey, trial, openTrial]);

  const facets = useSelector((state: RootState) => SearchSelector.getFilters(state, trial));
  const active = useSelector((state: RootState) => SearchSelector.getActiveFilters(state, trial));
  const canClear = useSelector((state: RootState) => SearchSelector.canClear(state, trial));
  const hits = useSelector((state: RootState) => SearchSelector.getHitCount(state, trial));
  const isOutdated = useSelector((state: RootState) => SearchSelector.isOutdated(state, trial));
  const error = useSelector((state: RootState) => SearchSelector.getCountError(state, trial));

  function run(...actions: { type: string }[]): void {
    // The search is already gone when the last change arrives while the screen closes.
    if (!store.getState().search.byKey[trial]) return;
    for (const action of actions) dispatch(action);
    dispatch(SearchActions.countProducts(trial));
  }

  return {
    /** The search in which the filters are tried out. The listing's own stays as it is until they are applied. */
    trial,
    facets,
    /** Current choices. */
    active,
    canClear,
    /** Number of products with these filters; missing while they are counted, and when that fails. */
    totalHits: isOutdated ? undefined : hits,
    error,
    /** Every change starts a new count. */
    change: (changes: readonly FilterChange[]) =>
      run(
        ...changes.map(({ facet, isAdded, isBand }) =>
          (isAdded ? SearchActions.addFilter : SearchActions.removeFilter)(facet, trial, isBand),
        ),
      ),
    clearFacets: (keys: readonly string[]) =>
      run(...keys.map((key) => SearchActions.clearFacetFilters(key, trial))),
    clearAll: () => run(SearchActions.clearAllFilters(trial)),
    retry: () => run(),
    /** Applies the choices. The listing has to be reloaded. */
    apply() {
      delayedChoice.applyNow();
      dispatch(SearchActions.copySearchData(trial, searchKey));
    },
  };
}

export type RefineSession = ReturnType<typeof useRefineSession>;
