import type { UpfrontFilter } from '@/features/search/models/AlgoliaCategoryResponse';

const KEPT_OUT = 9;

/** The facets that merchandisers lift into the header, each once. One engine sends them in their order. */
export function getUpfrontFilters(entries: readonly UpfrontFilter[], isBloomreach: boolean): UpfrontFilter[] {
  const ordered = isBloomreach
    ? entries
    : entries
        .filter(({ upfrontPriority }) => upfrontPriority !== KEPT_OUT)
        .sort((a, b) => a.upfrontPriority - b.upfrontPriority);
  return ordered.filter(({ name }, at) => ordered.findIndex((other) => other.name === name) === at);
}
