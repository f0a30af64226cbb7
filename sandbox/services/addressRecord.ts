/*
 * Turns a shopper's saved address into the record that both back ends send, with area and region
 * codes looked up as names in the wanted language. What the address lacks for its recipient comes
 * from the account. An unknown code gives empty names instead of an error.
 */
import { findArea, regions } from '../catalogue/places';
import type { Language } from '../catalogue/types';
import { type Account, type SavedAddress, wholeMobileOf } from '../people/accounts';

const regionOf = (code: string) => regions.find((region) => region.code === code);

/** Street and block of Kuwait, for services that have one line for both. */
export const streetAndBlock = ({ line2, block }: SavedAddress, between = ', '): string =>
  [line2, block].filter(Boolean).join(between);

/** An address in both back ends' form. Only the recipient's fields differ. */
export function addressRecord(account: Account, address: SavedAddress, language: Language) {
  // The area also decides the country; the account's country is used only if the area is unknown.
  const area = findArea(address.area);
  const region = regionOf(address.region);
  // City and area name are the same text, as are region name and state. Coordinates are sent as
  // text, and a missing one or 0 becomes an empty text.
  return {
    id: address.id,
    addressLine1: address.line1,
    addressLine2: address.line2,
    addressLine3: '',
    blockNumber: address.block,
    landmark: address.landmark,
    postalCode: address.postalCode,
    shortNationalAddress: address.shortCode,
    addressType: address.type,
    city: area?.name[language] ?? '',
    regionName: region?.name[language] ?? '',
    regionCode: address.region,
    regionAreaName: area?.name[language] ?? '',
    regionAreaCode: address.area,
    stateProvinceRegion: region?.name[language] ?? '',
    isoShortCode: address.region,
    country: (area?.country ?? account.country).toUpperCase(),
    latitude: String(address.latitude || ''),
    longitude: String(address.longitude || ''),
    rmsStoreCode: address.storeCode,
    deliveryZone: area?.zone ?? '',
    defaultAddress: address.isDefault,
    fullName: address.fullName ?? `${account.firstName} ${account.lastName}`,
    phoneNumber: address.phone ?? wholeMobileOf(account),
  };
}
