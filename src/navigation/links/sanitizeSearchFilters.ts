import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { removeDuplicates } from '@/utils/removeDuplicates';

/** Sort orders by their names in the web shop's addresses. */
const ORDERS: Record<string, SortOrder> = {
  'createdDate-desc': SortOrder.NewArrivals,
  'recent-products': SortOrder.NewArrivals,
  discount: SortOrder.Discount,
  'price-revers': SortOrder.PriceHighToLow,
  price: SortOrder.PriceLowToHigh,
  bestseller: SortOrder.BestSeller,
};

/** Unknown names mean relevance. */
const getSortOrderForIndexName = (name: string): string => ORDERS[name] ?? SortOrder.Relevance;

/** A web address's filters as the search takes them: without empty and repeated ones, the sort order as one of them. */
export function sanitizeSearchFilters(facets: readonly ActiveFacet[]): ActiveFacet[] {
  const filters = facets
    .filter(({ key, value }) => key && value)
    .map(({ key, value }) =>
      key === 'index' ? { key: FilterKeys.Sort, value: getSortOrderForIndexName(value) } : { key, value },
    );
  return removeDuplicates(filters, JSON.stringify);
}
