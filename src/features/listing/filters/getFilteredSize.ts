import { isSizeSystem } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { VariantAttribute } from '@/utils/constants/catalogue';

/**
 * The size, if the listing is filtered by exactly one, which may also stand there in other systems. Products open with it
 * selected.
 */
export function getFilteredSize(active: readonly ActiveFacet[]): Record<string, string> {
  const sizes = active.filter(({ key }) => isSizeSystem(key));
  const isOne = sizes.length > 0 && new Set(sizes.map(({ key }) => key)).size === sizes.length;
  return isOne ? { [VariantAttribute.Size]: sizes[0].value } : {};
}
