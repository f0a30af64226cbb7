import type { FilterText } from './SearchCriteria';

/** A query in the parameters of the search index. */
export interface AlgoliaQuery {
  query?: string;
  /** Words of the query that products needn't have. Those that do come first. */
  optionalWords?: readonly string[];
  page?: number;
  hitsPerPage?: number;
  getRankingInfo?: boolean;
  attributesToRetrieve?: readonly string[];
  attributesToHighlight?: readonly string[];
  facets?: readonly string[];
  facetFilters?: readonly FilterText[];
  numericFilters?: readonly FilterText[];
  /** A list, or the JSON text of a nested one. */
  tagFilters?: readonly string[] | string;
  maxValuesPerFacet?: number;
  analyticsTags?: readonly string[];
  clickAnalytics?: boolean;
  analytics?: boolean;
}

/** The web page that a search is made for, as the mapper between the two engines expects it. */
export interface BRHeader {
  country: string;
  lang: string;
  concept: string;
  env: string;
  pageType: string;
  url: string;
  originalUrl: string;
}

export type FacetCounts = Partial<Record<string, number>>;
export type Hit = Record<string, unknown>;

/** The answer to one query. */
export interface AlgoliaResult {
  hits?: Hit[];
  nbHits?: number;
  queryID?: string;
  userData?: Record<string, unknown>[];
  facets?: Partial<Record<string, FacetCounts>>;
  facets_stats?: Partial<Record<string, { min: number; max: number }>>;
}

export interface AlgoliaAnswer {
  /** The answers, in the order of the queries. */
  results?: AlgoliaResult[];
  /** The category's record, where the mapper answers. */
  category?: Record<string, unknown>;
}
