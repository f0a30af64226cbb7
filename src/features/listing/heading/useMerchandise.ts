import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Filter } from '@/features/search/models/Filter';
import { isOrderOrCategory } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { loadMerchandisedCategories } from './loadMerchandisedCategories';
import { mergeMerchandise } from './merchandise';

/** Categories to open, as merchandisers arranged them for a category without filters. */
export function useMerchandise(
  categories: Filter | undefined,
  category: string,
  active: readonly ActiveFacet[],
): Filter | undefined {
  const isOffered = !isHybris && ConfigHelper.showMerchandiseCategories();
  const merchandise = useOptionalData(loadMerchandisedCategories, isOffered ? ConfigHelper.getSiteId() : '');
  const isFiltered = !active.every(isOrderOrCategory);
  const merchandisedCategory = isFiltered ? undefined : merchandise?.[category];
  return useMemo(
    () => mergeMerchandise(categories, category, merchandisedCategory),
    [categories, category, merchandisedCategory],
  );
}
