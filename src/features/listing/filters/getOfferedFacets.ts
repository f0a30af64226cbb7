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
export function getOfferedFacets(
  facets: readonly AnyFilter[],
  mostUsed: readonly { facetName: string }[],
  hidden: readonly string[],
  headerFacets: readonly string[] = [],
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
  const offeredFacets = facets.filter(isOffered);
  const hasName = (name: string) => (filter: AnyFilter) =>
    // Names of used facets can lack the language at the end of the key.
    [filter, ...facetsOf(filter)].some(
      ({ key, title }) => key === name || key.startsWith(`${name}.`) || title === name,
    );
  const findByNames = (names: readonly string[]) =>
    names.flatMap((name) => offeredFacets.find(hasName(name)) ?? []);
  const categories = offeredFacets.filter(({ key }) => isCategoryFacet(key));
  return [
    ...new Set([
      ...findByNames(headerFacets),
      ...findByNames(mostUsed.map(({ facetName }) => facetName)),
      ...categories,
      ...offeredFacets,
    ]),
  ];
}
