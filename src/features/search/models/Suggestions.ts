import type { RuleData } from './SearchResponse';
import type { SuggestionProduct } from './SuggestionProduct';

/** A category offered as a suggestion or a choice. */
export class ProductCategory {
  url = '';
  flag = '';
  displayOrder = 0;
  sectionId?: string;

  constructor(
    readonly id: string,
    readonly title: string,
    readonly count: number,
  ) {}
}

/** A text that others searched for. */
export class QuerySuggestion {
  sectionId = '';

  constructor(
    readonly popularity: number,
    readonly query: string,
    readonly objectID: string,
    readonly highlightResult?: unknown,
  ) {}
}

export class QuerySuggestionsResponse {
  constructor(
    readonly querySuggestions: QuerySuggestion[] = [],
    readonly totalHits = 0,
  ) {}
}

/** Products and categories for the typed text. */
export class SuggestionsResponse {
  readonly totalHits: number;

  constructor(
    readonly categories: ProductCategory[] = [],
    readonly products: SuggestionProduct[] = [],
    readonly total = 0,
    readonly userData: RuleData[] = [],
    readonly queryId = '',
  ) {
    this.totalHits = total;
  }
}
