/** A facet of the engine. Its type decides the kind of value. */
export type BloomreachFacet =
  | { name: string; type: 'text'; value: { name?: string | number; count?: number }[] }
  | { name: string; type: 'number_range'; value: NumberRange[] }
  | { name: string; type: 'number_stats'; value: { start: number; end: number } };

export interface NumberRange {
  /** "*" where the range is open. */
  start: number | '*';
  end: number | '*';
  count: number;
}

export type BloomreachDocument = Record<string, unknown>;

/** The answer to a search. Any part of it may be missing. */
export interface BloomreachAnswer {
  response?: { numFound?: number; docs?: BloomreachDocument[] };
  facet_counts?: { facets?: BloomreachFacet[] };
  /** Address that merchandisers set for a word in place of a list. */
  keywordRedirect?: { 'redirected url'?: string };
  autoCorrectQuery?: string;
  /** Names by code. */
  category_map?: Record<string, string>;
}

/** The catalogue's settings of a category for its listing. */
export interface CategoryInfo {
  name?: string;
  imageFormat?: string;
  flexiblePlpWidth?: unknown;
  is3X3?: unknown;
}

export interface BloomreachSuggestions {
  suggestionGroups?: {
    querySuggestions?: { query?: string; displayText?: string }[];
    searchSuggestions?: BloomreachDocument[];
  }[];
}
