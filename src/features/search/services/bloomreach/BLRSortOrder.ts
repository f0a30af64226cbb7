import type { SortName } from '@/config/accessors/search';
import { ConfigHelper } from '@/config/ConfigHelper';
import { SortOrder } from '@/models/SortOrder';

/** This engine's expression for each order, and the setting with which a shop may replace it. */
const BLRSortOrder: Record<string, { name: SortName; value: string } | undefined> = {
  [SortOrder.BestSeller]: { name: 'byBestSeller', value: 'best-seller' },
  [SortOrder.NewArrivals]: { name: 'byNewArrivals', value: 'createDate+desc' },
  [SortOrder.Discount]: { name: 'byDiscount', value: 'percentageDiscount+desc' },
  [SortOrder.PriceLowToHigh]: { name: 'byPriceLowToHigh', value: 'low_sale_price+asc' },
  [SortOrder.PriceHighToLow]: { name: 'byPriceHighToLow', value: 'low_sale_price+desc' },
};

/** Empty for the order by relevance, which is not asked for. */
export function getSortParameter(order = ''): string {
  const sortOrder = BLRSortOrder[order];
  return sortOrder ? ConfigHelper.bloomreachConfigKeyForSorting(sortOrder.name) || sortOrder.value : '';
}
