import { ConfigHelper } from '@/config/ConfigHelper';
import { nameParts } from '@/features/address/book/broadleaf/transformAddressToBLAddress';
import type { Collector } from '@/features/storeLocator/models/Collector';
import type { FodelStation } from '@/features/storeLocator/models/FodelStation';
import type { StoreModel } from '@/models/StoreModel';

const getCountryCode = (): string => ConfigHelper.getCountryCode().toUpperCase();

/** The person who collects, as the cart service names the receiver of an address. */
export const buildReceiver = ({ customerName, email, mobileNumber }: Collector) => ({
  ...nameParts(customerName),
  emailAddress: email,
  phonePrimary: {
    countryCode: getCountryCode(),
    phoneNumber: mobileNumber,
    extension: ConfigHelper.isdCode(),
  },
});

export const buildStoreAddress = (
  { address, areaCode, geoPoint, displayName, workingHours }: StoreModel,
  collector: Collector,
) => ({
  ...buildReceiver(collector),
  additionalAttributes: { areaCode, storePhoneNumber: '' },
  addressLine1: address.addressLine1 || address.formattedAddress,
  addressLine2: address.addressLine2,
  addressLine3: '',
  city: address.town || address.area.name || displayName,
  country: getCountryCode(),
  stateProvinceRegion: address.stateProvinceRegion || address.region.name,
  postalCode: address.postalCode || areaCode,
  workingHours,
  latitude: geoPoint.latitude,
  longitude: geoPoint.longitude,
  name: displayName,
});

export const buildStationAddress = (station: FodelStation, collector: Collector) => ({
  ...buildReceiver(collector),
  additionalAttributes: { areaCode: station.zipCode },
  isDefault: true,
  addressLine1: station.addressInfo,
  addressLine2: '',
  addressLine3: '',
  city: station.city,
  country: getCountryCode(),
  stateProvinceRegion: station.city,
  postalCode: station.zipCode,
  workingHours: station.extraInfo,
  latitude: station.lat,
  longitude: station.lng,
  name: station.stationName,
});
