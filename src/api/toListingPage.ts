import type { ListingPage } from '@/utils/listingLoader';
import { readPageFacts } from './readPageFacts';

/** A page with what its response says of itself. Without a total, the list ends where a page brings nothing new. */
export function toListingPage<Item>(items: readonly Item[], response: object): ListingPage<Item> {
  const { number, total = Infinity, isLast } = readPageFacts(response);
  return { items, totalHits: isLast ? 0 : total, number };
}
