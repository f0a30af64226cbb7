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

/** The filter as the search takes it. It would refuse a range without numbers, and show nothing at all. */
function readFilter({ key, value }: ActiveFacet): ActiveFacet | [] {
  if (!key || !value || (key === FilterKeys.SizeRank && !/^[<>=]/.test(value))) return [];
  if (key === 'index') return { key: FilterKeys.Sort, value: getSortOrderForIndexName(value) };
  if (key !== FilterKeys.Price && key !== FilterKeys.Discount) return { key, value };
  const bounds = value.match(/\d+(?:\.\d+)?/g);
  if (!bounds) return [];
  const range = `${bounds[0]} to ${bounds.at(-1)}`;
  return { key, value: key === FilterKeys.Price ? range : `${key}:${range}` };
}

/** A web address's filters, without unreadable and repeated ones, and the sort order as one of them. */
export const sanitizeSearchFilters = (facets: readonly ActiveFacet[]): ActiveFacet[] =>
  removeDuplicates(facets.flatMap(readFilter), JSON.stringify);
