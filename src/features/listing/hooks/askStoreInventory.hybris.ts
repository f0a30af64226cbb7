import { ConfigHelper } from '@/config/ConfigHelper';
import type { FfsLine } from '@/features/product/models/FfsLine';
import { FfsService } from '@/features/product/services/FfsService';
import type { SearchProduct } from '@/models/SearchProduct';
import { StorageService } from '@/storage/StorageService';
import { shouldShowOvantitag } from '../storeFulfilment';

/** A product is asked for by its sizes, else by its colours. */
function partsOf({ productCode, size, siblings }: SearchProduct): string[] {
  const codes = (parts: readonly { code: string }[]) => parts.map(({ code }) => code);
  return size.length > 0 ? codes(size) : [productCode, ...codes(siblings)];
}

/** What a store near the shopper's area can send at once of these products; nobody is asked without an area. */
export async function askStoreInventory(products: readonly SearchProduct[]): Promise<FfsLine[]> {
  const [storeCode, area] = await Promise.all([
    StorageService.getRmsStoreCode(),
    StorageService.getAreaWithRegionCode(),
  ]);
  const areaCode = area.split('_')[1];
  if (!storeCode || !areaCode || !ConfigHelper.isFulfillmentPlpEnabled()) return [];
  const lines = products
    .filter(({ isConceptDelivery }) => !isConceptDelivery)
    .map((product) => ({ refId: product.productCode, products: partsOf(product) }));
  return (await FfsService.getFfsProducts({ areaCode, lines }))?.lines ?? [];
}

export const isSentAtOnce = shouldShowOvantitag;
