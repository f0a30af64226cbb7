import type { StoredCriteria } from '@/features/search/state/SearchState';
import { I18nService } from '@/i18n/I18nService';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';

/** Code that stands for no category. */
const EVERYTHING = 'Home';

/** The category of a listing, as the search wants it; empty for a search through everything. */
export function getCategorySelected(
  { categoryCode = '', categoryId = '' }: StoredCriteria,
  active: readonly ActiveFacet[],
): string {
  const key = I18nService.isRTL ? FilterKeys.CategoryFacetAr : FilterKeys.CategoryFacetEn;
  const categoryFacet = active.find((facet) => facet.key === key && facet.value !== EVERYTHING);
  return categoryFacet?.value || categoryCode || categoryId;
}
