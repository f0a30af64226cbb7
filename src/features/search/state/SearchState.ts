import type { ActiveFacet } from '@/models/FilterKeys';
import type { SearchCriteria } from '../models/SearchCriteria';

/** The JSON of a filter, with those fields that are read before `readFilter` does. */
export interface FilterRecord {
  key: string;
  options: { key?: string | number; count?: number }[];
}

/** A listing's criteria as the store holds them. */
export interface StoredCriteria extends Pick<SearchCriteria, 'engine' | 'query' | 'categoryId' | 'fromUrl'> {
  /** Filters that the listing opened with. */
  facets?: ActiveFacet[];
}

/** The search of one open listing. */
export interface OpenSearch {
  refine: {
    filters: FilterRecord[];
    /** Filters that currently apply. */
    appliedFilters: ActiveFacet[];
    /** Being edited. */
    editedFilters: ActiveFacet[];
    /** Those that the facets were last counted with. */
    countedFilters: ActiveFacet[];
    totalHits: number;
  };
  searchCriteria: StoredCriteria;
  error: { refine: string };
  loaders: { refine: boolean };
}

export const freshSearch = (): OpenSearch => ({
  refine: { filters: [], appliedFilters: [], editedFilters: [], countedFilters: [], totalHits: 0 },
  searchCriteria: { query: '', categoryId: '', facets: [] },
  error: { refine: '' },
  loaders: { refine: false },
});

export interface SearchState {
  byKey: Partial<Record<string, OpenSearch>>;
}

export const initialSearchState: SearchState = { byKey: {} };
