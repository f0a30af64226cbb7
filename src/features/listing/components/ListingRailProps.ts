import type { ActiveFacet } from '@/models/FilterKeys';
import type { ListFacts } from '../reports/listingTracker';

export interface ListingRailProps {
  category: string;
  query?: string;
  active: readonly ActiveFacet[];
  facts: ListFacts;
  /** Called with the id of the rail's answer. */
  onAnswer: (correlationId: string) => void;
}
