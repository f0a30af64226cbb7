import { areaStorage } from '@/features/address/services/areaStorage';
import type { StoreModel } from '@/models/StoreModel';

/** The next new address begins with region and area of the chosen store. */
export async function rememberStorePlace({ address, rmsStoreCode }: StoreModel): Promise<void> {
  const { area, region, id } = address;
  if (!area.code) return;
  await areaStorage.replace({
    addressId: id,
    area: {
      code: area.code,
      name: area.name,
      regionCode: region.isoCode,
      regionName: region.name,
      storeCode: rmsStoreCode,
      warehouseCode: region.warehouseCode,
      zone: '',
    },
  });
}
