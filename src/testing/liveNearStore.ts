import { areaFrom } from '@/features/address/models/Area';
import { areaStorage } from '@/features/address/services/areaStorage';
import { readModel } from '@/models/model';
import { RegionArea } from '@/models/Region';

/** An area of the Emirates. */
export const dubai = { ...areaFrom(readModel(RegionArea, {})), code: 'DXB01' };

/** Chooses a delivery area that this store serves within hours. */
export const liveNearStore = (storeCode = '90210'): Promise<void> =>
  areaStorage.replace({
    addressId: '',
    area: { ...dubai, storeCode },
  });
