import { scrubbedText } from '@/features/analytics/facts/factTable';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import type { ListFacts } from './listingTracker';

const LONGEST = 100;

/** Chosen filters in the form that analytics uses. */
function describeFilters(category: string, active: readonly ActiveFacet[]): string {
  const valuesOf = (key: string) => active.filter((facet) => facet.key === key).map(({ value }) => value);
  const pairs = active
    .filter(({ key }) => key !== FilterKeys.Price && key !== FilterKeys.Discount)
    .map(({ key, value }) => `${key}%3A${encodeURIComponent(value)}`)
    .join('%3A');
  const prices = valuesOf(FilterKeys.Price).map((value) => value.replace(/ to /i, ','));
  const discounts = valuesOf(FilterKeys.Discount).flatMap((value) => {
    const [percent] = /\d+/.exec(value) ?? [];
    return percent ? [`${percent},100`] : [];
  });
  const parts = [
    category && pairs ? `q=${pairs}` : pairs,
    discounts.length > 0 && `discount=${discounts.join(',')}`,
    prices.length > 0 && `price=${prices.join(',')}`,
  ];
  return parts.filter(Boolean).join('&').slice(0, LONGEST);
}

/** `category` is empty for a search through everything. */
export const createListFacts = (
  category: string,
  title: string,
  query: string,
  active: readonly ActiveFacet[],
): ListFacts => {
  // Scrubbed first: nobody would find a phone number in an encoded text. Links may bring any value.
  const words = scrubbedText(query) ?? '';
  const filters = active.map(({ key, value }) => ({ key, value: scrubbedText(value) ?? '' }));
  return {
    listId: category || (words ? `q=${encodeURIComponent(words)}` : '*'),
    listName: category ? title : words,
    listType: category ? 'category_listing' : 'search_listing',
    listQuery: describeFilters(category, filters),
  };
};
