import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { listingSearch } from '@/features/search/state/listingSearch';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { Logger } from '@/utils/Logger';

interface Choice {
  stack: string;
  /** The facet that is chosen from. */
  key: string;
  values: readonly string[];
  /** With which the listing holds so many products. */
  inForce: readonly string[];
  totalHits: number;
}

const textOf = (values: readonly string[]): string => JSON.stringify([...values].sort());

/**
 * How many products a listing would hold with these values of one facet beside its other filters; unknown when the
 * latest count has failed.
 */
export function useHitCount({ stack, key, values, inForce, totalHits }: Choice): number | undefined {
  const store = useStore<RootState>();
  const [count, setCount] = useState<number | undefined>(totalHits);
  const chosen = textOf(values);
  const isInForce = chosen === textOf(inForce);

  useEffect(() => {
    if (isInForce) return;
    let isWanted = true;
    const state = store.getState();
    const others = SearchSelector.getSearchActiveFilters(state, stack).filter((facet) => facet.key !== key);
    const own = (JSON.parse(chosen) as string[]).map((value) => ({ key, value }));
    AlgoliaService.getSearchResults({
      ...listingSearch(state, stack, [...others, ...own]),
      pageSize: 1,
    }).then(
      ({ totalHits }) => isWanted && setCount(totalHits),
      (error) => {
        Logger.info('The products of a choice were not counted', error);
        if (isWanted) setCount(undefined);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [store, stack, key, chosen, isInForce]);

  return isInForce ? totalHits : count;
}
