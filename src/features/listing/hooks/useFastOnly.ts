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
 * The search knows nothing of what a store nearby has: a list of only that is picked out of the pages as they come.
 * Tells whether there is nothing of it.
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
