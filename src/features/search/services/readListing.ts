/*
 * Turns the answer to a listing's queries into one SearchResponse. Products, total and user data
 * come from the first result alone, while the facets are also merged with the whole answer. The
 * facets pass through a chain: extracted, merged, given the new-arrivals filter and grouped by
 * size last.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import type { AlgoliaCategoryResponse } from '../models/AlgoliaCategoryResponse';
import type { AlgoliaAnswer, AlgoliaResult } from '../models/AlgoliaQuery';
import type { SearchCriteria } from '../models/SearchCriteria';
import { SearchResponse } from '../models/SearchResponse';
import { displayCurrency } from './displayCurrency';
import { extractCategoryFacets } from './facets/allowedFacets';
import { extractFacets, mergeSearchFacets } from './facets/extractFacets';
import { addNewArrivalsFilter } from './facets/newArrivalsFilter';
import { groupSizes } from './facets/sizeGroup';
import { readSearchProduct } from './hits/hitReader';

/** Fails for an answer without results, so that it is not mistaken for an empty list. */
export function requireResults({ results = [] }: AlgoliaAnswer): AlgoliaResult[] {
  if (results.length === 0) throw new Error(I18nService.t('common:genericError'));
  return results;
}

/** A page of a listing with its filters. */
export function readListing(
  answer: AlgoliaAnswer,
  criteria: SearchCriteria,
  category?: AlgoliaCategoryResponse | null,
): SearchResponse {
  const [first] = requireResults(answer);
  // A category's own facets need a category and, on Hybris, also the setting; otherwise an empty
  // list is passed on.
  const hasOwnFacets = Boolean(category) && (!isHybris || ConfigHelper.shouldUseCategoryFacets());
  const categoryFacets = hasOwnFacets ? extractCategoryFacets(category, criteria) : [];
  const filters = extractFacets(first, categoryFacets, criteria);
  // The query id stands once on the result, but readers such as sharedFacts look for it on the
  // hit, so it is copied into each one.
  return new SearchResponse({
    products: (first.hits ?? []).map((hit) =>
      readSearchProduct({ ...hit, queryID: first.queryID }, displayCurrency()),
    ),
    facets: groupSizes(
      addNewArrivalsFilter(mergeSearchFacets(filters, answer, categoryFacets, criteria), criteria),
    ),
    totalHits: first.nbHits ?? 0,
    category,
    userData: first.userData,
  });
}
