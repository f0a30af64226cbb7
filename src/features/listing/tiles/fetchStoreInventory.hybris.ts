import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import type { FfsLine } from '@/features/product/models/FfsLine';
import { FfsService } from '@/features/product/services/FfsService';
import type { SearchProduct } from '@/models/SearchProduct';

/** A product is asked for by its sizes, else by its colours. */
function partsOf({ productCode, size, siblings }: SearchProduct): string[] {
  const codes = (parts: readonly { code: string }[]) => parts.map(({ code }) => code);
  return size.length > 0 ? codes(size) : [productCode, ...codes(siblings)];
}

/** Empty until the shopper has an area. */
async function fetchInventory(products: readonly SearchProduct[]): Promise<FfsLine[]> {
  const { code: areaCode, storeCode } = (await areaStorage.read()).area;
  if (!storeCode || !areaCode) return [];
  const lines = products
    .filter(({ isLargeItem }) => !isLargeItem)
    .map((product) => ({ refId: product.productCode, products: partsOf(product) }));
  return FfsService.getFfsProducts({ areaCode, lines });
}

/** Products that a store near the shopper's area can send at once. */
export const fetchStoreInventory = async (products: readonly SearchProduct[]): Promise<FfsLine[]> =>
  ConfigHelper.isFulfillmentPlpEnabled() ? fetchInventory(products) : [];

/** Products of a shopper's list that a store near the area can send at once. */
export const fetchListInventory = async (products: readonly SearchProduct[]): Promise<FfsLine[]> =>
  ConfigHelper.isFulfillmentMyListEnabled() ? fetchInventory(products) : [];

/** Tells whether a nearby store sends a product: looks at its sizes, else at its colours, else at its own code. */
export function isSentAtOnce(
  { productCode, size, siblings }: Pick<SearchProduct, 'productCode' | 'size' | 'siblings'>,
  lines: readonly Pick<FfsLine, 'refId' | 'lineId'>[],
): boolean {
  const parts = size.length > 0 ? size : siblings;
  return lines.some(({ refId, lineId }) =>
    parts.length > 0
      ? refId === productCode && parts.some(({ code }) => code === lineId)
      : lineId === productCode,
  );
}
