import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { getState } from '@/store/getState';
import { AreaSelectionSelector } from '../../state/AreaSelectionSelector';

const SOMEWHERE = 'Suez';
const AREA = '04-20-26-6';
const PHONE = '1234567890';
const EMAIL = 'guest@shop.example';

/** The service needs an address for its prices, even before the shopper has given one. */
export function placeholderAddress() {
  const state = getState();
  const regionCode = AreaSelectionSelector.getRegionCode(state);
  const area = AreaSelectionSelector.getAreaName(state) || SOMEWHERE;
  return {
    firstName: 'abc',
    lastName: 'def',
    fullName: 'abc def',
    emailAddress: EMAIL,
    phonePrimary: { countryCode: '', phoneNumber: PHONE, extension: ConfigHelper.isdCode() },
    additionalAttributes: { areaCode: '' },
    addressLine1: 'line1',
    addressLine2: 'line2',
    addressLine3: '',
    addressType: '',
    city: SOMEWHERE,
    stateProvinceRegion: regionCode || SOMEWHERE,
    country: LocaleService.current().countryCode,
    regionCode,
    regionAreaCode: AREA,
    postalCode: AREA,
    defaultAddress: '',
    shippingAddress: '',
    landmark: '',
    longitude: 0,
    latitude: 0,
    phoneNumber: PHONE,
    regionAreaName: area,
    regionName: area,
    defaultBillingAddress: false,
    defaultShippingAddress: false,
    isDefault: false,
    isActive: true,
  };
}

/** The cart keeps a placeholder like any address. Nothing may be sent there, and no shopper may read it. */
export const isPlaceholder = (address?: { emailAddress?: unknown }): boolean =>
  address?.emailAddress === EMAIL;
