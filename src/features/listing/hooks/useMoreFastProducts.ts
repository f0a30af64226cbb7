import { useEffect } from 'react';
import type { SearchProduct } from '@/models/SearchProduct';
import type { ListingLoader, ListingState } from '@/utils/listingLoader';

interface Settings {
  state: ListingState<SearchProduct>;
  loader: ListingLoader<SearchProduct>;
  /** Number of loaded products with fast delivery. */
  count: number;
  isOn: boolean;
  isChecking: boolean;
}

/** Enough to fill a screen. A shorter list can't be scrolled, so it would never load more. */
const ENOUGH = 6;
/** Limits the requests where hardly any product has fast delivery. */
const MOST_PAGES = 10;

/**
 * Lists only the products with fast delivery. The search can't filter by that, so they are picked from each page
 * as it arrives. Tells whether there are none.
 */
export function useMoreFastProducts({ state, loader, count, isOn, isChecking }: Settings): boolean {
  const { hasMore, isLoading, isLoadingMore, error, nextPage } = state;
  const isBusy = isChecking || isLoading || isLoadingMore;
  const needsMore = isOn && count < ENOUGH && hasMore && !error && nextPage < MOST_PAGES;
  useEffect(() => {
    if (needsMore && !isBusy) loader.loadMore();
  }, [needsMore, isBusy, loader]);
  return isOn && count === 0 && !needsMore && !isBusy;
}
