import { ConfigHelper } from '@/config/ConfigHelper';
import type { FastDeliveryLine } from '@/features/product/models/FastDeliveryLine';
import { FastDeliveryService } from '@/features/product/services/FastDeliveryService';
import type { SearchProduct } from '@/models/SearchProduct';

/** A product is asked for by its sizes, else by its colours. */
function partsOf({ productCode, size, siblings }: SearchProduct): string[] {
  const codes = (parts: readonly { code: string }[]) => parts.map(({ code }) => code);
  return size.length > 0 ? codes(size) : [productCode, ...codes(siblings)];
}

function fetchLines(products: readonly SearchProduct[]): Promise<FastDeliveryLine[]> {
  const smallProducts = products.filter(({ isLargeItem }) => !isLargeItem);
  return FastDeliveryService.fetchLines(
    smallProducts.map((product) => ({ refId: product.productCode, codes: partsOf(product) })),
  );
}

/** Products with fast delivery. */
export const fetchFastDelivery = async (products: readonly SearchProduct[]): Promise<FastDeliveryLine[]> =>
  ConfigHelper.isFulfillmentPlpEnabled() ? fetchLines(products) : [];

/** Products of a shopper's list with fast delivery. */
export const fetchFastDeliveryOfList = async (
  products: readonly SearchProduct[],
): Promise<FastDeliveryLine[]> => (ConfigHelper.isFulfillmentMyListEnabled() ? fetchLines(products) : []);

/** Tells whether a product has fast delivery: looks at its sizes, else at its colours, else at its own code. */
export function hasFastDelivery(
  { productCode, size, siblings }: Pick<SearchProduct, 'productCode' | 'size' | 'siblings'>,
  lines: readonly Pick<FastDeliveryLine, 'refId' | 'lineId'>[],
): boolean {
  const parts = size.length > 0 ? size : siblings;
  return lines.some(({ refId, lineId }) =>
    parts.length > 0
      ? refId === productCode && parts.some(({ code }) => code === lineId)
      : lineId === productCode,
  );
}
