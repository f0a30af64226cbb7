import type { StackEntry } from '@/features/product/state/ProductActions';
import type { SuggestionProduct } from '@/features/search/models/SuggestionProduct';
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
  /** How a product is remembered on the way back, and with what its page opens. */
  productPage: (product: SuggestionProduct, listName: string) => { entry: StackEntry; params: object };
  /** `typed` is what stood in the bar when a suggestion was pressed. */
  reportSearch: (query: string, type: string, typed: string, origin: SearchOrigin) => void;
}
