import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { boundsOf } from '../services/facetRules';
import { filterKindOf, getTypeForFilter } from '../services/filterKinds';
import type { FilterRecord, OpenSearch } from './SearchState';

const countOf = ({ options }: FilterRecord, key: string): number =>
  options.find((option) => option.key === key)?.count ?? 0;

const setSelection = (range: FilterRecord, selected: Record<string, number>): FilterRecord => ({
  ...range,
  options: range.options.map((option) =>
    String(option.key) in selected ? { ...option, count: selected[String(option.key)] } : option,
  ),
});

/** A range facet as it was before a range was chosen, with the slider where the shopper left it. */
function mergeRangeSelection(base: FilterRecord, { value }: ActiveFacet): FilterRecord {
  const bounds = boundsOf(value);
  if (!bounds || countOf(base, 'max') === 0) return base;
  return setSelection(base, { selectedMin: Math.trunc(bounds[0]), selectedMax: Math.trunc(bounds[1]) });
}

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
    const mergedFacet =
      getTypeForFilter(key) === FilterType.Range
        ? mergeRangeSelection(previousFacet, chosenFacet)
        : mergeSteps(
            previousFacet,
            chosenFacet,
            newFacet,
            choicesOutside(active, key) === choicesOutside(countedFilters, key),
          );
    if (place < 0) mergedFacets.push(mergedFacet);
    else mergedFacets[place] = mergedFacet;
  }
  return mergedFacets;
}
