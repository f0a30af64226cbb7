import type { Area } from '@/features/address/models/Area';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';

/** An address that consists of its area only. */
export const createAreaAddress = ({
  code,
  name,
  regionCode,
  storeCode,
}: Pick<Area, 'code' | 'name' | 'regionCode' | 'storeCode'>): Address | undefined =>
  code
    ? readModel(Address, {
        regionAreaCode: code,
        regionAreaName: name,
        regionCode,
        rmsStoreCode: storeCode,
      })
    : undefined;
