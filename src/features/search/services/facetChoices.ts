import type { ActiveFacet } from '@/models/FilterKeys';
import { type AnyFilter, type Filter, FilterGroup } from '../models/Filter';
import type { FilterOption } from '../models/FilterOption';
import { boundsOf, rangeOf } from './facetRules';

/** The facets behind one heading: the size systems, else the facet itself. */
export const facetsOf = (filter: AnyFilter): readonly Filter[] =>
  filter instanceof FilterGroup ? filter.options : [filter];

export const isAmong = ({ key, value }: ActiveFacet, facets: readonly ActiveFacet[]): boolean =>
  facets.some((facet) => facet.key === key && facet.value === value);

/** The value that is sent for an option. Price bands are identified by their bounds. */
export const optionValue = ({ key, count, revampMaxCount }: FilterOption): string =>
  revampMaxCount === 0 ? String(key) : rangeOf(count, revampMaxCount);

/** Tells whether a choice is this option. Links may write the bounds of a price band, or capitals, differently. */
export function isChoiceOf({ value }: ActiveFacet, option: FilterOption): boolean {
  if (option.revampMaxCount === 0) return value.toLowerCase() === String(option.key).toLowerCase();
  const [from, to] = boundsOf(value) ?? [];
  return from === option.count && to === option.revampMaxCount;
}
