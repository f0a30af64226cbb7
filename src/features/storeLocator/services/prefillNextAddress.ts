import { areaStorage } from '@/features/address/services/areaStorage';
import type { StoreModel } from '@/models/StoreModel';
import { isHybris } from '@/root';

/**
 * The next new address begins with region and area of the store; in Broadleaf it begins empty. The delivery area doesn't
 * change.
 */
export async function prefillNextAddress({ address, rmsStoreCode }: StoreModel): Promise<void> {
  const { area, region } = address;
  if (!isHybris || !area.code || !region.isoCode) return;
  await areaStorage.savePlaceOfNextAddress({
    code: area.code,
    name: area.name,
    regionCode: region.isoCode,
    regionName: region.name,
    storeCode: rmsStoreCode,
    warehouseCode: region.warehouseCode,
    zone: '',
  });
}
