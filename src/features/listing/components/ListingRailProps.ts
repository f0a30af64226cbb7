import type { ListFacts } from '../reports/listingTracker';
import type { Subject } from '../reports/recommenderReports';

export interface ListingRailProps extends Subject {
  facts: ListFacts;
  /** Called with the id of the rail's answer. */
  onAnswer: (correlationId: string) => void;
}
