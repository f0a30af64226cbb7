/*
 * Reduces an address to the fields that describe its area.
 */
import type { Address } from '@/models/Address';

export const areaOfAddress = (address: Address) => ({
  code: address.regionAreaCode,
  name: address.regionAreaName,
  regionCode: address.regionCode,
  rmsStoreCode: address.rmsStoreCode,
});
