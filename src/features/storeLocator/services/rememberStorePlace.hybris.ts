import { areaStorage } from '@/features/address/services/areaStorage';
import type { StoreModel } from '@/models/StoreModel';

/** The next new address begins with region and area of the chosen store. The delivery area doesn't change. */
export async function rememberStorePlace({ address, rmsStoreCode }: StoreModel): Promise<void> {
  const { area, region } = address;
  if (!area.code) return;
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
