import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import type { ActiveFacet } from '@/models/FilterKeys';

const textOf = (filters: readonly ActiveFacet[]): string =>
  filters
    .map(({ key, value }) => JSON.stringify([key, value]))
    .sort()
    .join();

/** Leaves a listing's filters, but asks first if choices would be lost. */
export function useUnappliedChoices(searchKey: string, active: readonly ActiveFacet[], goBack: () => void) {
  const store = useStore<RootState>();
  const [isAsked, setAsked] = useState(false);
  return {
    isAsked,
    leave(): void {
      const inForce = SearchSelector.getSearchActiveFilters(store.getState(), searchKey);
      if (textOf(active) === textOf(inForce)) goBack();
      else setAsked(true);
    },
    stay: () => setAsked(false),
    discard(): void {
      setAsked(false);
      goBack();
    },
  };
}
