import { ConfigHelper } from '@/config/ConfigHelper';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';

/** Rules for the filters of both search engines. */

export const categoryFacetKey = (): string => `${FilterKeys.CategoryFacet}.${ConfigHelper.getLanguage()}`;

export const CATEGORY_KEYS = /^categoryFacetValue(\.(en|ar))?$/;
export const isCategoryFacet = (key: string): boolean => CATEGORY_KEYS.test(key);

/** These are among the choices, but are no filters for shoppers. */
export const isOrderOrCategory = ({ key }: { key: string }): boolean =>
  key === FilterKeys.Sort || isCategoryFacet(key);

/** Links repeat their category among the filters. It is no filter: a choice of another category replaces it. */
export const removeOwnCategory = (facets: readonly ActiveFacet[], category = ''): ActiveFacet[] =>
  facets.filter(({ key, value }) => key !== FilterKeys.AllCategories || value !== category);

export const isSizeFacet = (key: string): boolean => key.toLowerCase().includes('size');

/** The filter for the number of sizes left is no size system. */
export const isSizeSystem = (key: string): boolean => isSizeFacet(key) && key !== FilterKeys.SizeRank;

/** The names in both engines. */
export const NEW_ARRIVAL_KEYS = /^new ?arrivals/i;
export const isNewArrivalFacet = (key: string): boolean => NEW_ARRIVAL_KEYS.test(key);
export const isColourFacet = (key: string): boolean => /colou?r/i.test(key);

/** "10 to 50" in any letter case, with any numbers. Links put the facet's name before it. */
const RANGE = /^(?:\D+:)?(.*?)\s+to\s+(.*)$/i;

export function boundsOf(value: string): [from: number, to: number] | undefined {
  const [, from, to] = RANGE.exec(value) ?? [];
  const bounds: [number, number] = [Number.parseFloat(from), Number.parseFloat(to)];
  return bounds.some(Number.isNaN) ? undefined : bounds;
}

export const rangeOf = (from: number, to: number): string => `${from} to ${to}`;

/** Writes a range as the search index wants it. */
export const formatRange = (value: string): string => value.replace(/\s+to\s+/i, ' TO ');

export const TOP_LEVEL = 'noncategory';

/** Codes are paths: "women-shoes-heels" belongs to "women-shoes". */
export const isCategoryBelow = (code: string, parent: string): boolean => code.startsWith(`${parent}-`);
