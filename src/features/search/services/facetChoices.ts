import type { ActiveFacet } from '@/models/FilterKeys';
import { type AnyFilter, type Filter, FilterGroup } from '../models/Filter';
import type { FilterOption } from '../models/FilterOption';
import { categoryNames } from './categoryNames';
import { boundsOf, isCategoryFacet, rangeOf } from './facetRules';

/** The facets behind one heading: the size systems, else the facet itself. */
export const facetsOf = (filter: AnyFilter): readonly Filter[] =>
  filter instanceof FilterGroup ? filter.options : [filter];

/** The value that is sent for an option. Price bands are identified by their bounds. */
export const optionValue = ({ key, count, revampMaxCount }: FilterOption): string =>
  revampMaxCount === 0 ? String(key) : rangeOf(count, revampMaxCount);

/** Tells whether a choice is this option. Links may write the bounds of a price band differently. */
export function isChoiceOf({ value }: ActiveFacet, option: FilterOption): boolean {
  if (option.revampMaxCount === 0) return value === String(option.key);
  const [from, to] = boundsOf(value) ?? [];
  return from === option.count && to === option.revampMaxCount;
}

/** Names of the choices under one heading. */
export const choicesOf = (filter: AnyFilter, active: readonly ActiveFacet[]) =>
  active.flatMap((facet) => {
    const own = facetsOf(filter).find(({ key }) => key === facet.key);
    if (!own) return [];
    const option = own.options.find((candidate) => isChoiceOf(facet, candidate));
    const named = isCategoryFacet(facet.key) ? categoryNames.of(facet.value) : facet.value;
    return { facet, title: option?.displayTitle ?? named };
  });
