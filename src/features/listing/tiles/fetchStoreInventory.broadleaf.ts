import { ConfigHelper } from '@/config/ConfigHelper';
import type { FfsLine } from '@/features/product/models/FfsLine';
import { FfsService } from '@/features/product/services/FfsService';
import type { SearchProduct } from '@/models/SearchProduct';

/** Products that the shopper's store can send at once. */
export async function fetchStoreInventory(products: readonly SearchProduct[]): Promise<FfsLine[]> {
  const data = products
    .filter(({ productCode, isLargeItem, skuList }) => productCode && !isLargeItem && skuList.length > 0)
    .map(({ productCode, skuList }) => ({ refId: productCode, skuCodes: skuList }));
  return FfsService.getFfsProducts({ data });
}

/** Products of a shopper's list that a store near the area can send at once. */
export const fetchListInventory = async (products: readonly SearchProduct[]): Promise<FfsLine[]> =>
  ConfigHelper.isFulfillmentMyListEnabled() ? fetchStoreInventory(products) : [];

export const isSentAtOnce = ({ skuList }: SearchProduct, lines: readonly FfsLine[]): boolean =>
  lines.some(({ lineId }) => skuList.includes(lineId));
