import { useState } from 'react';
import type { AnyFilter } from '@/features/search/models/Filter';

/** Keeps a facet's last options, because the next answer leaves out a facet without further ones. */
export function useKeptFacet(facets: readonly AnyFilter[], key: string): AnyFilter | undefined {
  const currentFacet = facets.find((facet) => facet.key === key);
  const [lastFacet, setLastFacet] = useState(currentFacet);
  if (currentFacet && currentFacet !== lastFacet) setLastFacet(currentFacet);
  return currentFacet ?? (lastFacet?.key === key ? lastFacet : undefined);
}
