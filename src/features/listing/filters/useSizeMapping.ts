/*
 * Turns one pressed filter into the full set of changes for the refine session. The category is
 * worked out from the store once, its size mapping is loaded, and each added size is then looked
 * up in that mapping so that its counterparts go to the session in the same call. Values added
 * this way are kept in local state and compared with the session's active choices.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { FilterGroup } from '@/features/search/models/Filter';
import { isAmong } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { useOptionalData } from '@/store/useOptionalData';
import { findMatchingSizes, loadSizeMapping } from './sizeMapping';
import type { FilterChange, RefineSession } from './useRefineSession';

/** The category of the offered sizes; empty where sizes aren't matched. */
function categoryOf(state: RootState, searchKey: string): string {
  const { categoryId } = SearchSelector.getSearchCriteria(state, searchKey);
  if (!ConfigHelper.isNumericMappingEnabled() || !categoryId) return '';
  const active = SearchSelector.getActiveFilters(state, searchKey);
  // A category chosen as a filter wins over the one in the search criteria.
  return active.find(({ key }) => isCategoryFacet(key))?.value ?? categoryId;
}

/** Selects matching sizes of other systems together with a size. Removing the size leaves them selected. */
export function useSizeMapping(searchKey: string, { facets, active, change }: RefineSession) {
  const { getState } = useStore<RootState>();
  // Read on the first render only, so later changes in the store don't swap the mapping.
  const [category] = useState(() => categoryOf(getState(), searchKey));
  const mapping = useOptionalData(loadSizeMapping, category);
  const [addedSizes, setAddedSizes] = useState<readonly string[]>([]);

  return {
    /** True when sizes were added that the shopper didn't press. */
    hasAdded: active.some(({ value }) => addedSizes.includes(value)),
    changeOne(filterChange: FilterChange): void {
      const sizes = facets.find((facet) => facet instanceof FilterGroup);
      const isSize = sizes?.options.some(({ key }) => key === filterChange.facet.key);
      // The plain change goes through alone while no mapping is there, for facets outside the
      // first filter group, and for removals.
      if (!mapping || !sizes || !isSize || !filterChange.isAdded) {
        change([filterChange]);
        return;
      }
      // Sizes that are already active are left out, so a size the shopper chose earlier isn't
      // recorded as an added one.
      const matchingSizes = findMatchingSizes(filterChange.facet.value, mapping, sizes).filter(
        (facet) => !isAmong(facet, active),
      );
      setAddedSizes([...addedSizes, ...matchingSizes.map(({ value }) => value)]);
      // One call for all sizes, because every call of change starts its own product count.
      change([filterChange, ...matchingSizes.map((facet) => ({ facet, isAdded: true }))]);
    },
  };
}
