import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';

/** Orders by the names that the web shop's addresses give them. */
const ORDERS: Record<string, SortOrder> = {
  'createdDate-desc': SortOrder.NewArrivals,
  'recent-products': SortOrder.NewArrivals,
  discount: SortOrder.Discount,
  'price-revers': SortOrder.PriceHighToLow,
  price: SortOrder.PriceLowToHigh,
  bestseller: SortOrder.BestSeller,
};

/** Relevance is the order of no name. */
const getSortOrderForIndexName = (name: string): string => ORDERS[name] ?? SortOrder.Relevance;

/** The filters of a web address as the search takes them: none empty, none twice, the order among them. */
export function sanitizeSearchFilters(facets: readonly ActiveFacet[]): ActiveFacet[] {
  const read = facets
    .filter(({ key, value }) => key && value)
    .map(({ key, value }) =>
      key === 'index' ? { key: FilterKeys.Sort, value: getSortOrderForIndexName(value) } : { key, value },
    );
  return [...new Map(read.map((facet) => [JSON.stringify(facet), facet])).values()];
}
