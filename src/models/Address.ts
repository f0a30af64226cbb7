import { readName } from '@/utils/readName';
import { readPhoneNumber } from '@/utils/readPhoneNumber';
import { any, flag, model, one, text } from './model';
import { Region, RegionArea } from './Region';

/** The types of address, by their names in old records, which may also be in capitals. */
const TYPES: Partial<Record<string, string>> = { home: 'Home', work: 'Work', office: 'Work' };

/**
 * A postal address with its recipient, whose first name holds the whole name. Broadleaf writes the place as codes and
 * names, Hybris as records of country, region and area.
 */
export class Address extends model('Address', {
  deliveryZone: text(),
  id: text(),
  emailAddress: text().or('email'),
  firstName: text(),
  phoneNumber: text(),
  addressType: text(),
  blockNumber: text(),
  isShippingAddress: flag().key('shippingAddress'),
  isDefaultAddress: flag().key('defaultAddress'),
  isoCode: any(),
  isoShortCode: text(),
  formattedAddress: text(),
  latitude: any(),
  longitude: any(),
  addressLine1: text().or('line1'),
  addressLine2: text().or('line2'),
  addressLine3: text(),
  postalCode: text(),
  postalCodeCustom: text(),
  shortNationalAddress: text().or('shortAddressCode'),
  city: text().or('town'),
  region: one(() => Region),
  area: one(() => RegionArea),
  country: any<string | { isocode?: string }>(() => ''),
  landmark: text(),
  regionName: text(),
  regionAreaName: text(),
  regionCode: text(),
  regionAreaCode: text(),
  stateProvinceRegion: text(),
  isDefaultBillingAddress: flag().or('defaultBillingAddress'),
  isDefaultShippingAddress: flag().or('defaultShippingAddress'),
  email: any(),
  rmsStoreCode: text(),
  additionalAttributes: any(),
  /** True when the back end suggests a better form of the address. Its key is `tempAddressPK`. */
  tempAddress: flag(),
  tempAddressPK: text(),
  /** The Broadleaf service's own record, which holds more than the app shows. */
  source: any<Record<string, unknown> | undefined>(),
}) {
  static readonly unify = (record: Record<string, unknown>) => ({
    ...record,
    firstName: readName(record).fullName,
    phoneNumber: readPhoneNumber(record),
  });

  get fullName(): string {
    return this.firstName;
  }
  get addressType(): string {
    return TYPES[super.addressType.toLowerCase()] ?? super.addressType;
  }
  get country(): string {
    const country = super.country;
    return typeof country === 'string' ? country : (country.isocode ?? '');
  }
  get regionCode(): string {
    return super.regionCode || this.region.isoCode;
  }
  get regionName(): string {
    return super.regionName || this.region.name;
  }
  get regionAreaCode(): string {
    return super.regionAreaCode || this.area.code;
  }
  get regionAreaName(): string {
    return super.regionAreaName || this.area.name;
  }
  get rmsStoreCode(): string {
    return super.rmsStoreCode || this.area.rmsStoreCode;
  }
}
