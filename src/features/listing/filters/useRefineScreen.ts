import type { AnyFilter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { refineTracker } from '../reports/refineTracker';
import { prepareCategorySearch } from './prepareCategorySearch';
import { type FilterChange, useRefineSession } from './useRefineSession';
import { useSizeMapping } from './useSizeMapping';

/** Shared parts of a listing's filter screens. */
export function useRefineScreen() {
  const navigation = useAppNavigation();
  const params = useParams<'refineSelection'>();
  const { searchKey, trial } = params;
  // The screen of a single facet is on top of the one with all filters.
  const depth = trial ? 2 : 1;
  const session = useRefineSession(searchKey, trial);
  const { hasAdded, changeOne } = useSizeMapping(searchKey, session);
  return {
    navigation,
    params,
    searchKey,
    session,
    hasAddedSizes: hasAdded,
    choose(filter: AnyFilter, change: FilterChange, option?: FilterOption, isFound = false): void {
      refineTracker.chosen(params.pageInfoGa4, filter, change, option, isFound);
      if (isCategoryFacet(change.facet.key)) {
        // A category opens a listing of its own, with the filters that are applied here.
        navigation.pop(depth);
        params.onCategorySelectedCallback?.(prepareCategorySearch(searchKey, change.facet), change.facet);
        return;
      }
      changeOne(change);
    },
    showProducts(): void {
      refineTracker.applied(session, params.pageInfoGa4);
      session.apply();
      params.onShowAllTapped?.();
      navigation.pop(depth);
    },
  };
}

export type RefineScreenState = ReturnType<typeof useRefineScreen>;
