import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { isHybris } from '@/root';

/** Orders by the names that the web shop's addresses give them, for either search engine. */
const ORDERS: Record<string, [algolia: string, bloomreach: string]> = {
  'createdDate-desc': [SortOrder.NewArrivals, 'createDate+desc'],
  'recent-products': [SortOrder.NewArrivals, 'createDate+desc'],
  discount: [SortOrder.Discount, 'percentageDiscount+desc'],
  'price-revers': [SortOrder.PriceHighToLow, 'low_sale_price+desc'],
  price: [SortOrder.PriceLowToHigh, 'low_sale_price+asc'],
  bestseller: [SortOrder.BestSeller, 'best-seller'],
};

export const getSortOrderForIndexName = (name: string): string => ORDERS[name]?.[0] ?? SortOrder.Relevance;
/** Relevance is the order of no name. */
export const getSortOrderForIndexNameFroBloomreach = (name: string): string => ORDERS[name]?.[1] ?? '';

/** The filters of a web address as the search takes them: none empty, none twice, the order among them. */
export function sanitizeSearchFilters(facets: readonly ActiveFacet[], isBloomreach = false): ActiveFacet[] {
  const orderOf =
    !isHybris && isBloomreach ? getSortOrderForIndexNameFroBloomreach : getSortOrderForIndexName;
  const read = facets
    .filter(({ key, value }) => key && value)
    .map(({ key, value }) =>
      key === 'index' ? { key: FilterKeys.Sort, value: orderOf(value) } : { key, value },
    );
  return [...new Map(read.map((facet) => [JSON.stringify(facet), facet])).values()];
}
