import { ConfigHelper } from '@/config/ConfigHelper';
import { nameParts } from './transformAddressToBLAddress';

/** Who fetches an order. */
export interface Collector {
  customerName: string;
  email?: string;
  mobileNumber?: string;
  storeCode?: string;
  storePhoneNumber?: string;
  defaultPOS?: boolean;
}

export interface CollectionStore {
  id?: string;
  name?: string;
  areaCode?: string;
  workingHours?: string;
  address?: Partial<
    Record<
      | 'addressLine1'
      | 'addressLine2'
      | 'addressLine3'
      | 'city'
      | 'country'
      | 'stateProvinceRegion'
      | 'postalCode',
      string
    >
  > & { latitude?: unknown; longitude?: unknown };
}

export interface FodelStation {
  stationName?: string;
  addressInfo?: string;
  city?: string;
  zipCode?: string;
  extraInfo?: string;
  lat?: unknown;
  lng?: unknown;
}

const country = (): string => ConfigHelper.getCountryCode().toUpperCase();

const contact = ({ customerName, email = '', mobileNumber = '' }: Collector) => ({
  ...nameParts(customerName),
  emailAddress: email,
  phonePrimary: { countryCode: country(), phoneNumber: mobileNumber, extension: ConfigHelper.isdCode() },
});

/** Places of collection as the cart service takes them: addresses with the collector's name. */
export const pickUpAddresses = {
  getSelectedCncStoreAddress(stores: CollectionStore[], collector: Collector) {
    const store = stores.find(({ id }) => id === collector.storeCode);
    const address = store?.address;
    return {
      ...contact(collector),
      additionalAttributes: {
        areaCode: store?.areaCode,
        storePhoneNumber: collector.storePhoneNumber ?? '',
      },
      isDefault: collector.defaultPOS,
      addressLine1: address?.addressLine1 ?? '',
      addressLine2: address?.addressLine2 ?? '',
      addressLine3: address?.addressLine3 ?? '',
      city: address?.city ?? '',
      country: address?.country ?? '',
      stateProvinceRegion: address?.stateProvinceRegion ?? '',
      postalCode: address?.postalCode ?? '',
      workingHours: store?.workingHours ?? '',
      latitude: address?.latitude,
      longitude: address?.longitude,
      name: store?.name,
    };
  },
  getSelectedFodelPickUpAddress: (station: FodelStation, collector: Collector) => ({
    ...contact(collector),
    additionalAttributes: { areaCode: station.zipCode },
    isDefault: true,
    addressLine1: station.addressInfo,
    addressLine2: '',
    addressLine3: '',
    city: station.city,
    country: country(),
    stateProvinceRegion: station.city,
    postalCode: station.zipCode,
    workingHours: station.extraInfo,
    latitude: station.lat,
    longitude: station.lng,
    name: station.stationName,
  }),
};
