import type { UpfrontFilter } from '@/features/search/models/AlgoliaCategoryResponse';
import { toLocalText } from '@/features/search/services/hits/readers';

const KEPT_OUT = 9;

/** Names or titles of the facets that merchandisers put into the header. Bloomreach sends them already sorted. */
export function getUpfrontFilters(entries: readonly UpfrontFilter[], isBloomreach: boolean): string[] {
  const ordered = isBloomreach
    ? entries
    : entries
        .filter(({ upfrontPriority }) => upfrontPriority !== KEPT_OUT)
        .sort((a, b) => a.upfrontPriority - b.upfrontPriority);
  return [...new Set(ordered.map(({ name, title }) => name || toLocalText(title)))];
}
