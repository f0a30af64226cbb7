import type { Address } from '@/models/Address';

/** The area that an address lies in. */
export const areaOfAddress = (address: Address) => ({
  code: address.regionAreaCode,
  name: address.regionAreaName,
  regionCode: address.regionCode,
  rmsStoreCode: address.rmsStoreCode,
});
