/*
 * Splits the active facets into three groups, because prices and discounts are written as number
 * ranges and the others as encoded pairs of key and value. The groups that aren't empty are joined
 * with "&" and cut to a fixed length. The list is named by its category, else by its query, else
 * by "*".
 */
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import type { SearchCriteria } from '../models/SearchCriteria';

const LONGEST = 100;

/** The name and the active filters of a list, in the form that analytics uses. */
export function getViewItemListParamsForGA4Tracking(
  active: readonly ActiveFacet[],
  { categoryCode, categoryId, query }: SearchCriteria = {},
) {
  const valuesOf = (key: string) => active.filter((facet) => facet.key === key).map(({ value }) => value);
  const pairs = active
    .filter(({ key }) => key !== FilterKeys.Price && key !== FilterKeys.Discount)
    .map(({ key, value }) => `${key}%3A${encodeURIComponent(value)}`)
    .join('%3A');
  const prices = valuesOf(FilterKeys.Price).map((value) => value.replace(/ to /i, ','));
  // Takes the first number as the lower bound: "percentageDiscount >= 30" becomes "30,100". A
  // value without digits is dropped.
  const discounts = valuesOf(FilterKeys.Discount).flatMap((value) => {
    const [percent] = /\d+/.exec(value) ?? [];
    return percent ? [`${percent},100`] : [];
  });

  const category = categoryCode || categoryId;
  const parts = [
    category && pairs ? `q=${pairs}` : pairs,
    discounts.length > 0 && `discount=${discounts.join(',')}`,
    prices.length > 0 && `price=${prices.join(',')}`,
  ];
  return {
    listID: category || (query ? `q=${encodeURIComponent(query)}` : '*'),
    queryFilterParams: parts.filter(Boolean).join('&').slice(0, LONGEST),
  };
}
