import type { SortName } from '@/config/accessors/search';
import { ConfigHelper } from '@/config/ConfigHelper';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { getBRFacetKey } from '@/navigation/links/bloomreachFacets';
import { isSizeSystem } from '../facetRules';
import { filterKindOf } from '../filterKinds';

/** This engine's expression for each order, and the setting with which a shop may replace it. */
const BLRSortOrder: Record<string, { name: SortName; value: string } | undefined> = {
  [SortOrder.BestSeller]: { name: 'byBestSeller', value: 'best-seller' },
  [SortOrder.NewArrivals]: { name: 'byNewArrivals', value: 'createDate+desc' },
  [SortOrder.Discount]: { name: 'byDiscount', value: 'percentageDiscount+desc' },
  [SortOrder.PriceLowToHigh]: { name: 'byPriceLowToHigh', value: 'low_sale_price+asc' },
  [SortOrder.PriceHighToLow]: { name: 'byPriceHighToLow', value: 'low_sale_price+desc' },
};

/** Empty for the order by relevance, which is not asked for. */
function getSortParameter(order = ''): string {
  const sortOrder = BLRSortOrder[order];
  return sortOrder ? ConfigHelper.bloomreachConfigKeyForSorting(sortOrder.name) || sortOrder.value : '';
}

/** The filter's name for a category. */
export const CATEGORY = 'category';

const range = (from: string, to: string): string => `[${from} TO ${to}]`;

const quote = (value: string): string => `"${value.replace(/["\\]/g, '\\$&')}"`;

const RANGE = /(\*|\d+(?:\.\d+)?)\s+to\s+(\*|\d+(?:\.\d+)?)/i;
const COMPARISON = /([<>]?=?)\s*(\d+(?:\.\d+)?)/;

/** "percentageDiscount >= 30", "<3", "10 to 50" and "* TO 10" in the one form that this engine knows. */
function rangeText(value: string): string {
  const [, from, to] = RANGE.exec(value) ?? [];
  if (from) return range(from, to);
  const [, sign, number = '0'] = COMPARISON.exec(value) ?? [];
  return /^[<=]/.test(sign) ? range('0', number) : range(number, '*');
}

/** The field and the value by which the engine filters a choice. */
function conditionOf(choice: ActiveFacet): [field: string, value: string] {
  const [field, bounds] = filterKindOf(choice.key)?.toBloomreachRange(choice) ?? [];
  return field && bounds ? [field, rangeText(bounds)] : [getBRFacetKey(choice.key), quote(choice.value)];
}

const encode = encodeURIComponent;

const joinAlternatives = (values: readonly string[]): string =>
  values.length > 1 ? `(${values.map(encode).join(' OR ')})` : encode(values[0]);

/**
 * The shopper's choices in the engine's form. All filters must apply; the values of one facet are alternatives in one
 * filter, and so are the sizes of all systems.
 */
export function getFilterUrl(facets: readonly ActiveFacet[]): string {
  const byField = new Map<string, string[]>();
  const sizes = new Map<string, string[]>();
  for (const facet of facets) {
    if (facet.key === FilterKeys.Sort) continue;
    const [field, value] = conditionOf(facet);
    const group = isSizeSystem(facet.key) ? sizes : byField;
    const fieldValues = group.get(field) ?? [];
    if (!fieldValues.includes(value)) group.set(field, [...fieldValues, value]);
  }
  const order = getSortParameter(facets.find(({ key }) => key === FilterKeys.Sort)?.value);
  const sizeFilter = [...sizes]
    .map(([field, values]) => `${encode(sizes.size > 1 ? `"${field}"` : field)}:${joinAlternatives(values)}`)
    .join(' OR ');
  return [
    sizeFilter && `&${sizes.size > 1 ? 'efq' : 'fq'}=${sizeFilter}`,
    ...[...byField].map(([field, values]) => `&fq=${encode(field)}:${joinAlternatives(values)}`),
    order && `&sort=${order}`,
  ]
    .join('')
    .replace(/ /g, '%20');
}
