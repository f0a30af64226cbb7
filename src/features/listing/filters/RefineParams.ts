import type { ActiveFacet } from '@/models/FilterKeys';
import type { ListFacts } from '../reports/listingTracker';

/** Parameters for opening the filter screens. */
export interface RefineParams {
  /** The listing's search. */
  searchKey: string;
  /** Reloads the listing with the active filters. */
  onShowAllTapped: () => void;
  /** Opens the listing of a category. The first argument is the key of its search. */
  onCategorySelectedCallback: (preparedKey: string, facet: ActiveFacet) => void;
  /** The listing's own category, which is the highest level. */
  pageId?: string;
  pageInfoGa4: ListFacts;
  /** The listing shows only what has fast delivery. */
  isFastOnly: boolean;
}

export interface RefineSelectionParams extends RefineParams {
  /** Key of the search in which the screen of all filters tries them out. */
  trial: string;
  facetKey: string;
  facetTitle: string;
}
