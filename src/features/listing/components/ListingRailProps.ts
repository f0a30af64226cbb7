import type { ActiveFacet } from '@/models/FilterKeys';
import type { ListFacts } from '../listingTracker';

export interface ListingRailProps {
  category: string;
  query?: string;
  active: readonly ActiveFacet[];
  facts: ListFacts;
}
