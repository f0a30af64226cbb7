import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { boundsOf } from '../services/facetRules';
import type { FilterRecord } from './SearchState';

const countOf = ({ options }: FilterRecord, key: string): number =>
  options.find((option) => option.key === key)?.count ?? 0;

const withSelection = (price: FilterRecord, selected: Record<string, number>): FilterRecord => ({
  ...price,
  options: price.options.map((option) =>
    String(option.key) in selected ? { ...option, count: selected[String(option.key)] } : option,
  ),
});

/** The price facet as it was before a price was chosen, with the slider where the shopper left it. */
function mergePriceSelection(
  base: FilterRecord,
  active: readonly ActiveFacet[],
  next: FilterRecord,
): FilterRecord {
  const chosen = active.find(({ key }) => key === FilterKeys.Price);
  if (!chosen) return next;
  const bounds = boundsOf(chosen.value);
  if (!bounds || countOf(base, 'max') === 0) return base;
  return withSelection(base, { selectedMin: Math.trunc(bounds[0]), selectedMax: Math.trunc(bounds[1]) });
}

/**
 * The discounts as they were before one was chosen. The answer counts only those within that choice: where it shows
 * that other filters have changed meanwhile, the numbers that it does not tell are gone.
 */
function mergeDiscounts(
  base: FilterRecord,
  active: readonly ActiveFacet[],
  next: FilterRecord | undefined,
): FilterRecord {
  const chosen = active.find(({ key }) => key === FilterKeys.Discount)?.value ?? '';
  const isUnchanged = countOf(base, chosen) === (next ? countOf(next, chosen) : 0);
  if (isUnchanged) return base;
  const options = base.options.map((option) => ({
    ...option,
    count: next ? countOf(next, String(option.key)) : 0,
  }));
  return { ...base, options };
}

/**
 * A chosen discount or price leaves no other on offer in the answer: while one is chosen, the facet stays as it
 * was before.
 */
export function mergeRangeFacets(
  base: readonly FilterRecord[],
  next: readonly FilterRecord[],
  active: readonly ActiveFacet[],
): FilterRecord[] {
  const merged = [...next];
  for (const name of [FilterKeys.Discount, FilterKeys.Price]) {
    const before = base.find(({ key }) => key === name);
    if (!before || !active.some(({ key }) => key === name)) continue;
    const place = merged.findIndex(({ key }) => key === name);
    const now = merged[place];
    const kept =
      name === FilterKeys.Price
        ? mergePriceSelection(before, active, now ?? before)
        : mergeDiscounts(before, active, now);
    if (place < 0) merged.push(kept);
    else merged[place] = kept;
  }
  return merged;
}
