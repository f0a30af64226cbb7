import type { RuleData } from './SearchResponse';
import type { SuggestionProduct } from './SuggestionProduct';

/** A category offered as a suggestion. */
export interface ProductCategory {
  id: string;
  title: string;
  count: number;
}

/** A text that others searched for. */
export interface QuerySuggestion {
  query: string;
  objectID: string;
}

/** Products and categories for the typed text. */
export interface ProductSuggestions {
  categories: ProductCategory[];
  products: SuggestionProduct[];
  total: number;
  userData: RuleData[];
  queryId: string;
}

export interface OptimisedSuggestions {
  querySuggestion: { querySuggestions: QuerySuggestion[] };
  productSuggestion: ProductSuggestions;
}

export const noSuggestions: OptimisedSuggestions = {
  querySuggestion: { querySuggestions: [] },
  productSuggestion: { categories: [], products: [], total: 0, userData: [], queryId: '' },
};
