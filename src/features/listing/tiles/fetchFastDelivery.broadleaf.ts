/*
 * Asks the service which products have fast delivery, by their SKUs, and matches the answered
 * lines to products again.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { FastDeliveryLine } from '@/features/product/models/FastDeliveryLine';
import { FastDeliveryService } from '@/features/product/services/FastDeliveryService';
import type { SearchProduct } from '@/models/SearchProduct';

/** Products with fast delivery. */
export async function fetchFastDelivery(products: readonly SearchProduct[]): Promise<FastDeliveryLine[]> {
  // Large items and products without a code or SKUs are left out of the request, so they get no
  // lines of their own.
  const articles = products
    .filter(({ productCode, isLargeItem, skuList }) => productCode && !isLargeItem && skuList.length > 0)
    .map(({ productCode, skuList }) => ({ refId: productCode, codes: skuList }));
  return FastDeliveryService.fetchLines(articles);
}

/** Products of a shopper's list with fast delivery. */
export const fetchFastDeliveryOfList = async (
  products: readonly SearchProduct[],
): Promise<FastDeliveryLine[]> =>
  ConfigHelper.isFulfillmentMyListEnabled() ? fetchFastDelivery(products) : [];

/**
 * Compares SKUs alone, without the product code. No lines means false.
 */
export const hasFastDelivery = ({ skuList }: SearchProduct, lines: readonly FastDeliveryLine[]): boolean =>
  lines.some(({ lineId }) => skuList.includes(lineId));
