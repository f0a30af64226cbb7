import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CMSPage } from '@/features/content/models/CMSPage';
import { categoryContent } from '@/features/content/services/categoryContent';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { useOptionalData } from '@/store/useOptionalData';

/** The listing's category and the default order don't count as filters. */
const isFilter = ({ key, value }: ActiveFacet): boolean =>
  !isCategoryFacet(key) && !(key === FilterKeys.Sort && (value === SortOrder.Relevance || value === ''));

/** The editors' content of a category, while the shopper has set no filters. */
export function useCategoryContent(category: string, active: readonly ActiveFacet[]) {
  const isWanted = useSelector(ExperimentSelector.hasCategoryContent);
  const hasContent =
    isWanted && category !== '' && ConfigHelper.getCategoryAmplienceDataSlots() !== undefined;
  // A link may open the listing before the home page has loaded this.
  const isUnknown = hasContent && !categoryContent.isLoaded();
  useOptionalData(categoryContent.loadList, isUnknown ? 'all' : '');
  const deliveryId = hasContent ? categoryContent.idFor(category, active.filter(isFilter)) : '';

  useEffect(() => {
    if (category) RecommendationsService.trackMonetateABTest(PageTypeEvents.PLP_CATEGORY_VIEWED);
  }, [category]);

  const page = useOptionalData<CMSPage | null>(categoryContent.load, deliveryId, null);
  return { categoryCmsData: page ?? undefined, isLoading: deliveryId !== '' && page === undefined };
}
