/*
 * Compares the choices on the screen with the filters that the store holds for the listing. Equal
 * sets go back at once; otherwise isConfirming is raised until stay or discard lowers it.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import type { ActiveFacet } from '@/models/FilterKeys';

/**
 * Sorted, so the order of choosing doesn't matter: blue then red gives the same text as red then
 * blue.
 */
const textOf = (filters: readonly ActiveFacet[]): string =>
  filters
    .map(({ key, value }) => JSON.stringify([key, value]))
    .sort()
    .join();

/** Leaves a listing's filters, but asks first if choices would be lost. */
export function useUnappliedChoices(searchKey: string, active: readonly ActiveFacet[], goBack: () => void) {
  const store = useStore<RootState>();
  const [isConfirming, setConfirming] = useState(false);
  return {
    isConfirming,
    leave(): void {
      const appliedFilters = SearchSelector.getActiveFilters(store.getState(), searchKey);
      if (textOf(active) === textOf(appliedFilters)) goBack();
      else setConfirming(true);
    },
    stay: () => setConfirming(false),
    discard(): void {
      setConfirming(false);
      goBack();
    },
  };
}
