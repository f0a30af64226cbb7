import { isSizeSystem } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { VariantAttribute } from '@/utils/constants/catalogue';

/** The size, if the listing is filtered by exactly one. The page and the sheet of a product open with it selected. */
export function getFilteredSize(active: readonly ActiveFacet[]): Record<string, string> {
  const [size, ...otherSizes] = active.filter(({ key }) => isSizeSystem(key));
  return size && otherSizes.length === 0 ? { [VariantAttribute.Size]: size.value } : {};
}
