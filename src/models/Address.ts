import { isHybris } from '@/root';
import { any, flag, model, one, text } from './model';
import { Region } from './Region';

/** A postal address with who receives there. The first name holds the whole name. */
export class Address extends model('Address', {
  deliveryZone: text(),
  id: text(),
  emailAddress: text(),
  firstName: text(),
  lastName: text(),
  fullName: text(),
  phoneNumber: text().withSetter(),
  phonePrimary: any(),
  addressType: text(),
  blockNumber: text(),
  phone: any(),
  isVisibleInAddressBook: any(),
  isBillingAddress: flag().key('billingAddress'),
  isShippingAddress: flag().key('shippingAddress').withSetter(),
  isDefaultAddress: flag().key('defaultAddress').withSetter(),
  isoCode: any(),
  isoShortCode: text(),
  isDefaultFastPayFlag: any(),
  formattedAddress: text(),
  latitude: any(),
  longitude: any(),
  addressLine1: text().withSetter(),
  addressLine2: text().withSetter(),
  addressLine3: text().withSetter(),
  postalCode: text(),
  postalCodeCustom: text(),
  shortNationalAddress: text().key(isHybris ? 'shortAddressCode' : 'shortNationalAddress'),
  city: text().withSetter(),
  region: one(() => Region).withSetter(),
  area: any(),
  country: text().withSetter(),
  landmark: text(),
  regionName: text().withSetter(),
  regionAreaName: text().withSetter(),
  regionCode: text().withSetter(),
  regionAreaCode: text().withSetter(),
  stateProvinceRegion: text().withSetter(),
  isDefaultBillingAddress: flag(),
  isDefaultShippingAddress: flag(),
  email: any(),
  rmsStoreCode: text(),
  additionalAttributes: any(),
  /** Whether the back end suggests another form of the address, and under which key. */
  tempAddress: flag().withSetter(),
  tempAddressPK: text().withSetter(),
  /** The Broadleaf service's own record, which holds more than the app shows. */
  source: any<Record<string, unknown> | undefined>(),
}) {
  completeAddress = '';
}
