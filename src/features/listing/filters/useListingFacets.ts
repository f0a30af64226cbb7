import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { facetsOf } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { isShownChoice } from '@/features/search/services/filterKinds';
import { usesMapper } from '@/features/search/services/usesMapper';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { SortOrder } from '@/models/SortOrder';
import { getOfferedFacets } from './getOfferedFacets';
import { getUpfrontFilters } from './getUpfrontFilters';

type UsedFacets = Partial<Record<string, { facetName: string }[]>>;

/** The facets for a listing's header and filter sections, with the active choices. */
export function useListingFacets(searchKey: string, response: SearchResponse | undefined) {
  const facets = useSelector((state: RootState) => SearchSelector.getFilters(state, searchKey));
  const categoryFilter = useSelector((state: RootState) =>
    SearchSelector.getCategoryFilter(state, searchKey),
  );
  const active = useSelector((state: RootState) => SearchSelector.getActiveFilters(state, searchKey));
  const canClear = useSelector((state: RootState) => SearchSelector.canClear(state, searchKey));
  const { engine } = useSelector((state: RootState) => SearchSelector.getSearchCriteria(state, searchKey));
  const isBestSellerButtonShown = useSelector(ExperimentSelector.isBestSellerButtonShown);

  const offeredFacets = useMemo(() => {
    const usedFacets = (response?.category?.algoliaAnalytics ?? {}) as UsedFacets;
    const upfront = ConfigHelper.isUpFrontFilter() ? (response?.category?.upfrontFilters ?? []) : [];
    const headerFacets = getUpfrontFilters(upfront, usesMapper({ engine }));
    return getOfferedFacets(
      facets,
      usedFacets[ConfigHelper.getLanguage()] ?? [],
      ConfigHelper.getFiltersHiddenInPLP(),
      headerFacets,
    );
  }, [facets, response, engine]);

  /** The header has a row of its own for the categories. */
  const filters = useMemo(() => offeredFacets.filter(({ key }) => !isCategoryFacet(key)), [offeredFacets]);

  return {
    filters,
    /** Offered between the products too, where there is more than one thing to choose. */
    sections: useMemo(
      () => offeredFacets.map((filter) => facetsOf(filter)[0]).filter(({ options }) => options.length > 1),
      [offeredFacets],
    ),
    categoryFilter,
    active,
    canClear,
    /** True while the best sellers can come first, and don't. */
    canShowBestSellers:
      isBestSellerButtonShown &&
      facets
        .flatMap(facetsOf)
        .some(({ options }) =>
          options.some(({ key, isActive }) => key === SortOrder.BestSeller && !isActive),
        ),
    /** Number of active filters, for the button to all of them. */
    chosenCount: active.filter(isShownChoice).length,
    /** Finds also the facets that are grouped under a heading. */
    findFacet: (key: string) =>
      facets.find((facet) => facet.key === key || facetsOf(facet).some((system) => system.key === key)),
  };
}
