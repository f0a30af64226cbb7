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

/** Texts, products and categories for the typed text. */
export interface Suggestions {
  texts: QuerySuggestion[];
  categories: ProductCategory[];
  products: SuggestionProduct[];
  total: number;
  userData: RuleData[];
  /** Empty if the total isn't known. */
  queryId: string;
}

export const noSuggestions: Suggestions = {
  texts: [],
  categories: [],
  products: [],
  total: 0,
  userData: [],
  queryId: '',
};
