import type { Address } from '@/models/Address';

interface Place {
  code?: string;
  name?: string;
  rmsStoreCode?: string;
}

const placeOf = ({ area }: Address): Place => (area ?? {}) as Place;

/** The area that an address lies in: saved ones name it by themselves, new ones by their record of it. */
export const areaOfAddress = (address: Address) => ({
  code: address.regionAreaCode || placeOf(address).code || '',
  name: address.regionAreaName || placeOf(address).name || '',
  regionCode: address.regionCode || address.region?.isoCode || '',
  rmsStoreCode: address.rmsStoreCode || placeOf(address).rmsStoreCode || '',
});
