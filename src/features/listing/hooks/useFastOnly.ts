import { useEffect } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import type { ListingLoader, ListingState } from '@/utils/listingLoader';

interface Settings {
  state: ListingState<SearchProduct>;
  loader: ListingLoader<SearchProduct>;
  /** Number of products that come at once. */
  count: number;
  isOn: boolean;
  isAsking: boolean;
}

/** Fills a screen: a shorter list has no end that scrolling could reach. */
const ENOUGH = 6;
/** A shop that sends next to nothing at once is not read to its end for it. */
const MOST_PAGES = 10;

/**
 * Lists only the products that a nearby store has. The search can't filter by that, so they are picked from each page
 * as it arrives. Tells whether there are none.
 */
export function useFastOnly({ state, loader, count, isOn, isAsking }: Settings): boolean {
  const { hasMore, isLoading, isLoadingMore, error, nextPage } = state;
  const isBusy = isAsking || isLoading || isLoadingMore;
  const goesOn = isOn && count < ENOUGH && hasMore && !error && nextPage < MOST_PAGES;
  useEffect(() => {
    if (goesOn && !isBusy) loader.loadMore();
  }, [goesOn, isBusy, loader]);
  return isOn && count === 0 && !goesOn && !isBusy;
}
