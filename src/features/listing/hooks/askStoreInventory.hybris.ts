import { ConfigHelper } from '@/config/ConfigHelper';
import type { FfsLine } from '@/features/product/models/FfsLine';
import { FfsService } from '@/features/product/services/FfsService';
import type { SearchProduct } from '@/models/SearchProduct';
import { StorageService } from '@/storage/StorageService';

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
    .map(({ id, baseProductId }) => ({ refId: baseProductId, products: [id] }));
  return (await FfsService.getFfsProducts({ areaCode, lines }))?.lines ?? [];
}

export const codesOf = ({ id }: SearchProduct): string[] => [id];
