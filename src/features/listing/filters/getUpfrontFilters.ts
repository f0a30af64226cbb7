import type { UpfrontFilter } from '@/features/search/models/AlgoliaCategoryResponse';
import { removeDuplicates } from '@/utils/removeDuplicates';

const KEPT_OUT = 9;

/** The facets that merchandisers put into the header, each once. Bloomreach sends them already sorted. */
export function getUpfrontFilters(entries: readonly UpfrontFilter[], isBloomreach: boolean): UpfrontFilter[] {
  const ordered = isBloomreach
    ? entries
    : entries
        .filter(({ upfrontPriority }) => upfrontPriority !== KEPT_OUT)
        .sort((a, b) => a.upfrontPriority - b.upfrontPriority);
  return removeDuplicates(ordered, ({ name }) => name);
}
