import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { filterKindOf, getTypeForFilter } from '../services/filterKinds';
import type { FilterRecord, OpenSearch } from './SearchState';

const countOf = ({ options }: FilterRecord, key: string): number =>
  options.find((option) => option.key === key)?.count ?? 0;

/** The choices in all other facets, in any order. */
const choicesOutside = (active: readonly ActiveFacet[], name: string): string =>
  active
    .filter(({ key }) => key !== name && key !== FilterKeys.Sort)
    .map(({ key, value }) => `${key}:${value}`)
    .sort()
    .join();

/**
 * Discounts or periods as they were before one was chosen. The answer counts only products within that choice, so the
 * other options lose their counts as soon as another filter changes.
 */
function mergeSteps(
  base: FilterRecord,
  { value }: ActiveFacet,
  next: FilterRecord | undefined,
  isUnchanged: boolean,
): FilterRecord {
  const options = base.options.map((option) => {
    const count = isUnchanged ? option.count : 0;
    return { ...option, count: (option.key === value && next && countOf(next, value)) || count };
  });
  return { ...base, options };
}

/**
 * Once a discount, period or price is chosen, the answer has no other options for it. The facet therefore stays as it
 * was before.
 */
export function mergeRangeFacets(
  { facets, active, countedFilters }: Pick<OpenSearch, 'facets' | 'active' | 'countedFilters'>,
  next: readonly FilterRecord[],
): FilterRecord[] {
  const mergedFacets = [...next];
  for (const previousFacet of facets) {
    const { key } = previousFacet;
    const chosenFacet = active.find((facet) => facet.key === key);
    if (!chosenFacet || !filterKindOf(key)?.keepsOptions) continue;
    const place = mergedFacets.findIndex((facet) => facet.key === key);
    const newFacet = mergedFacets[place];
    const isUnchanged = choicesOutside(active, key) === choicesOutside(countedFilters, key);
    const mergedFacet =
      getTypeForFilter(key) === FilterType.Range
        ? previousFacet
        : mergeSteps(previousFacet, chosenFacet, newFacet, isUnchanged);
    if (place < 0) mergedFacets.splice(facets.indexOf(previousFacet), 0, mergedFacet);
    else mergedFacets[place] = mergedFacet;
  }
  return mergedFacets;
}
