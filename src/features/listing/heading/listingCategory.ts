import { isCategoryFacet } from '@/features/search/services/facetRules';
import type { StoredCriteria } from '@/features/search/state/SearchState';
import type { ActiveFacet } from '@/models/FilterKeys';

/** Code that stands for no category. */
const EVERYTHING = 'Home';

/** The category of a listing, as the search wants it; empty for a search through everything. */
export function getCategorySelected(
  { categoryId = '' }: StoredCriteria,
  active: readonly ActiveFacet[],
): string {
  const categoryFacet = active.find(({ key, value }) => isCategoryFacet(key) && value !== EVERYTHING);
  return categoryFacet?.value || categoryId;
}
