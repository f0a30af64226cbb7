import type { AnyFilter } from '@/features/search/models/Filter';
import { facetsOf } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { FilterKeys, FilterType } from '@/models/FilterKeys';

const isRange = ({ type }: AnyFilter): boolean => type === FilterType.Range;

/**
 * The facets that a listing offers in its header and between its products: those that merchandisers put into the
 * header come first, then those that shoppers use most, then the rest. A facet with a single option is left out,
 * unless that option is chosen and can be removed.
 */
export function getFiltersList(
  facets: readonly AnyFilter[],
  mostUsed: readonly { facetName: string }[],
  hidden: readonly string[],
  lifted: readonly string[] = [],
): AnyFilter[] {
  const isOffered = (filter: AnyFilter): boolean => {
    const options = facetsOf(filter).flatMap((facet) => facet.options);
    return (
      (options.length > 1 || options.some(({ isActive }) => isActive)) &&
      !hidden.includes(filter.key) &&
      filter.key !== FilterKeys.Sort &&
      !isRange(filter)
    );
  };
  const offered = facets.filter(isOffered);
  const isCalled = (name: string) => (filter: AnyFilter) =>
    // Names of used facets can lack the language at the end of the key.
    [filter, ...facetsOf(filter)].some(({ key }) => key === name || key.startsWith(`${name}.`));
  const named = (names: readonly string[]) => names.flatMap((name) => offered.find(isCalled(name)) ?? []);
  const categories = offered.filter(({ key }) => isCategoryFacet(key));
  return [
    ...new Set([
      ...named(lifted),
      ...named(mostUsed.map(({ facetName }) => facetName)),
      ...categories,
      ...offered,
    ]),
  ];
}
