import type { ListingParams } from '@/features/listing/ListingParams';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** The place from which the search screen was opened. */
export interface SearchOrigin {
  /** True when it covers a listing or product that the results will replace. */
  isFromExtendedSearch?: boolean;
  pageSource?: string;
}

/** Targets of a search in each root, and its analytics events. */
export interface SearchTargets {
  /** Title of the results for a text, with the category if one was chosen. */
  titleOf: (query: string, category?: string) => string | null;
  openResults: (navigation: AppNavigation, params: ListingParams, origin: SearchOrigin) => void;
  /** `typed` is the text in the bar when a suggestion was pressed. */
  reportSearch: (query: string, type: string, typed: string, origin: SearchOrigin) => void;
}
