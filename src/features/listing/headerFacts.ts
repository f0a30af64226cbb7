import type { UpfrontFilter } from '@/features/search/models/AlgoliaCategoryResponse';
import type { AnyFilter, Filter } from '@/features/search/models/Filter';
import { FilterKeys } from '@/models/FilterKeys';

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

/** Whether the shopper sees the best sellers first. */
export function getFilterStatus(facets: readonly AnyFilter[]): boolean {
  const [first] = facets;
  const sort = facets.find(({ key }) => key === FilterKeys.Sort) as Filter | undefined;
  const [option] = (first?.options ?? []) as { isActive?: boolean }[];
  return Boolean(option?.isActive && sort?.bestSellerActive);
}
