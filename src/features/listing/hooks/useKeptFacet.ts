import { useState } from 'react';
import type { AnyFilter } from '@/features/search/models/Filter';

/** A facet as it was last offered: one that leaves nothing more to choose is missing in the next answer. */
export function useKeptFacet(facets: readonly AnyFilter[], key: string): AnyFilter | undefined {
  const found = facets.find((facet) => facet.key === key);
  const [kept, setKept] = useState(found);
  if (found && found !== kept) setKept(found);
  return found ?? (kept?.key === key ? kept : undefined);
}
