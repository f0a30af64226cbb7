/*
 * Finds each active facet among the filter's own facets by key, skips those that belong elsewhere,
 * and names the matching option.
 */
import type { ActiveFacet } from '@/models/FilterKeys';
import type { AnyFilter } from '../models/Filter';
import { facetsOf, isChoiceOf } from './facetChoices';
import { nameOfChoice } from './filterKinds';

/** Names of the choices under one heading. */
export const titlesOfChoices = (filter: AnyFilter, active: readonly ActiveFacet[]): string[] =>
  active.flatMap((facet) => {
    const matchingFacet = facetsOf(filter).find(({ key }) => key === facet.key);
    if (!matchingFacet) return [];
    const option = matchingFacet.options.find((candidate) => isChoiceOf(facet, candidate));
    // A choice without a matching option or title is named from the facet itself.
    return option?.displayTitle ?? nameOfChoice(facet);
  });
