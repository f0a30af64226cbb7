import type { ActiveFacet } from '@/models/FilterKeys';
import type { ListFacts } from './listingTracker';

/** Parameters for opening the filter screens. */
export interface RefineParams {
  /** The listing's search. */
  stackName: string;
  /** Loads the listing anew, with the filters now in force. */
  onShowAllTapped: () => void;
  /** Opens the listing of a category, whose search stands under the first of these. */
  onCategorySelectedCallback: (preparedStack: string, facet: ActiveFacet) => void;
  /** The category that the listing itself stands for: there is no way up from it. */
  pageId: string;
  pageInfoGa4: ListFacts;
}

export interface RefineSelectionParams extends RefineParams {
  facetKey: string;
  facetTitle: string;
}
