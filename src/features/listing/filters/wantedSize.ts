import { isSizeSystem } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { IVariants } from '@/utils/constants/catalogue';

/** The size that the listing is filtered by, if it is one. Page and sheet of a listed product open with it. */
export function wantedSize(active: readonly ActiveFacet[]): Record<string, string> {
  const [size, ...others] = active.filter(({ key }) => isSizeSystem(key));
  return size && others.length === 0 ? { [IVariants.Size]: size.value } : {};
}
