import { useState } from 'react';
import type { AnyFilter } from '@/features/search/models/Filter';

/** Keeps a facet's last options, because the next answer leaves out a facet without further ones. */
export function useKeptFacet(facets: readonly AnyFilter[], key: string): AnyFilter | undefined {
  const found = facets.find((facet) => facet.key === key);
  const [kept, setKept] = useState(found);
  if (found && found !== kept) setKept(found);
  return found ?? (kept?.key === key ? kept : undefined);
}
