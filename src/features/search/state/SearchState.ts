import type { ActiveFacet } from '@/models/FilterKeys';
import type { SearchCriteria } from '../models/SearchCriteria';

/** The JSON of a filter, with those fields that are read before `readFilter` does. */
export interface FilterRecord {
  key: string;
  options: { key?: string | number; count?: number }[];
}

/** A listing's criteria as the store holds them. */
export interface StoredCriteria
  extends Pick<SearchCriteria, 'engine' | 'query' | 'department' | 'categoryId' | 'fromUrl'> {
  /** Filters that the listing opened with. */
  facets?: ActiveFacet[];
}

/** The search of one open listing. */
export interface OpenSearch {
  searchCriteria: StoredCriteria;
  /** Current choices. */
  active: ActiveFacet[];
  facets: FilterRecord[];
  totalHits: number;
  /** Choices that the facets were last counted with. */
  countedFilters: ActiveFacet[];
  /** True until the facets are counted with the current choices. */
  isOutdated: boolean;
  /** Why the last count failed. */
  error: string;
}

export const freshSearch = (): OpenSearch => ({
  searchCriteria: { query: '', categoryId: '', facets: [] },
  active: [],
  facets: [],
  totalHits: 0,
  countedFilters: [],
  isOutdated: false,
  error: '',
});

export interface SearchState {
  byKey: Partial<Record<string, OpenSearch>>;
}

export const initialSearchState: SearchState = { byKey: {} };
