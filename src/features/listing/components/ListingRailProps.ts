import type { ActiveFacet } from '@/models/FilterKeys';
import type { ListFacts } from '../listingTracker';

export interface ListingRailProps {
  category: string;
  query?: string;
  active: readonly ActiveFacet[];
  facts: ListFacts;
  /** Hears by what the answer is known that brought the rail. */
  onAnswer: (correlationId: string) => void;
}
