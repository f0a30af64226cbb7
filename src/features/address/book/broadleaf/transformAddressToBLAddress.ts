import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { splitName } from '@/utils/splitName';

type Fields = Record<string, unknown>;

const SAME_ON_BOTH_SIDES = [
  'id',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'addressType',
  'blockNumber',
  'country',
  'regionCode',
  'regionAreaCode',
  'longitude',
  'latitude',
  'landmark',
  'postalCodeCustom',
  'shortNationalAddress',
  'phoneNumber',
  'regionAreaName',
  'regionName',
  'isoShortCode',
  'rmsStoreCode',
  'deliveryZone',
] as const satisfies (keyof Address)[];

/** First and last name from a whole name, as the services want them. */
export function nameParts(fullName = ''): { firstName: string; lastName?: string; fullName: string } {
  const { firstName, lastName } = splitName(fullName);
  return { firstName, lastName: lastName || undefined, fullName };
}

/** An address of the app as the cart and customer services take it. Its postal code is the area's code. */
export function transformAddressToBLAddress(address: Address): Fields {
  const { regionName, stateProvinceRegion, regionAreaName, city, regionAreaCode, isDefaultAddress } = address;
  const { phoneNumber } = address;
  const foreignIsdCode = PhoneNumberUtils.foreignIsdCodeOf(phoneNumber);
  return {
    ...Object.fromEntries(SAME_ON_BOTH_SIDES.map((name) => [name, address[name]])),
    ...nameParts(address.firstName),
    emailAddress: address.emailAddress || address.email,
    phonePrimary: {
      countryCode: '',
      phoneNumber: foreignIsdCode
        ? PhoneNumberUtils.removeIsdCodeFrom(phoneNumber, foreignIsdCode)
        : phoneNumber,
      extension: (foreignIsdCode || ConfigHelper.isdCode()).replace('+', ''),
    },
    additionalAttributes: { areaCode: regionAreaCode },
    city: ConfigHelper.isEnableSLDPDeliveryPromise()
      ? regionName || stateProvinceRegion
      : regionAreaName || city,
    stateProvinceRegion: stateProvinceRegion || regionName,
    postalCode: regionAreaCode,
    defaultAddress: isDefaultAddress,
    isDefault: isDefaultAddress,
    shippingAddress: address.isShippingAddress,
    defaultBillingAddress: address.isDefaultBillingAddress,
    defaultShippingAddress: address.isDefaultShippingAddress,
    isActive: true,
  };
}
