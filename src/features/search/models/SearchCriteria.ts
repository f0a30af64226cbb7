import type { ActiveFacet } from '@/models/FilterKeys';

/**
 * The service that answers a listing as long as it is open. The mapper converts Bloomreach's answers into the index's
 * form.
 */
export type SearchEngine = 'bloomreach' | 'mapper' | 'index';

/** Criteria of a listing's search, and how to read the answer. */
export interface SearchCriteria {
  engine?: SearchEngine;
  query?: string;
  /** Products of this department come first. */
  department?: string;
  /** Code of the category that the listing is restricted to. */
  categoryId?: string;
  facets?: readonly ActiveFacet[];
  /** Counted from 0. */
  page?: number;
  pageSize?: number;
  /** A `SortOrder`, or another one that the index has a copy for. */
  order?: string;
  /** Additional facet filters of the caller. */
  facetFilter?: readonly FilterText[];
  /** The address that the listing was opened from. */
  fromUrl?: string;
  extraTagFilters?: readonly string[];
  /** Includes products that only a store has. */
  isSSEActive?: boolean;
  /** The warehouse that sends large items to the shopper's area. */
  warehouse?: string;
  /** Includes sponsored products. */
  queryFcc?: boolean;
  isVariantPriceExp?: { visible?: boolean };
}

/** A filter of the search index, or several alternatives. */
export type FilterText = string | readonly string[];
