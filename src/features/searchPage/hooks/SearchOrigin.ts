import type { AppNavigation } from '@/navigation/useAppNavigation';

/** From where the search screen was opened. */
export interface SearchOrigin {
  /** Over a listing or a product, whose place the results take. */
  isFromExtendedSearch?: boolean;
  pageSource?: string;
}

/** Where a search leads in one root, and what analytics hears of it. */
export interface SearchEnds {
  /** Of the results of a typed text, within a category where one was chosen. */
  titleOf: (query: string, category?: string) => string | null;
  openResults: (navigation: AppNavigation, params: object, origin: SearchOrigin) => void;
  /** `typed` is what stood in the bar when a suggestion was pressed. */
  reportSearch: (query: string, type: string, typed: string, origin: SearchOrigin) => void;
}
