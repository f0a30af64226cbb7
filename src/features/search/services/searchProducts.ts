import type { SearchCriteria } from '../models/SearchCriteria';
import type { SearchResponse } from '../models/SearchResponse';
import { AlgoliaService } from './AlgoliaService';

/** A page of a listing, from the engine that it was opened with. */
export async function searchProducts(criteria: SearchCriteria): Promise<SearchResponse> {
  if (criteria.engine !== 'bloomreach') return AlgoliaService.getSearchResults(criteria);
  const { BloomreachSearchService } = await import('./bloomreach/BloomreachSearchService');
  return BloomreachSearchService.getBLRSearchResults(criteria);
}
