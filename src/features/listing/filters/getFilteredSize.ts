import { isSizeSystem } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { VariantAttribute } from '@/utils/constants/catalogue';

/**
 * The size, if the listing is filtered by exactly one, with its names in all systems: each product knows only its own.
 * The sheet for adding opens with it selected, and so does Broadleaf's product page.
 */
export function getFilteredSize(active: readonly ActiveFacet[]): Record<string, string[]> {
  const sizes = active.filter(({ key }) => isSizeSystem(key));
  const isOne = sizes.length > 0 && new Set(sizes.map(({ key }) => key)).size === sizes.length;
  return isOne ? { [VariantAttribute.Size]: sizes.map(({ value }) => value) } : {};
}
