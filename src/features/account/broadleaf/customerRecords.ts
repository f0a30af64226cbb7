import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { Profile } from '../models/Profile';
import type { CustomerPage } from './BLCustomerRepository';

type Fields = Record<string, unknown>;
type Texts = Partial<Record<string, string>>;

/** The number with its dialling code, as profiles keep it. */
function extractCustomerPhone({ phone, attributes }: { phone?: Texts; attributes?: Texts }): string {
  const { phoneNumber = '', countryCode } = phone ?? {};
  const code = countryCode || attributes?.isdCode;
  return phoneNumber && code ? PhoneNumberUtils.addIsdCodeTo(phoneNumber, code) : phoneNumber;
}

/** A customer of the Broadleaf service as the app's profile; the login type is the service that was used. */
export function transformBLToProfile(customer: Fields, signInType: string): Profile {
  const attributes = customer.attributes as Texts | undefined;
  const phone = extractCustomerPhone(customer);
  const record = {
    ...customer,
    uid: customer.id,
    name: customer.fullName,
    mobileNumber: phone,
    mobileNumberUnverified: phone,
    isdCode: attributes?.isdCode,
    isMobileNumberVerificationRequired: customer.isCustomerVerified ?? customer.customerVerified,
    defaultCNCStoreCode: attributes?.default_inventory_location_id,
    phoneUsedByOtherCustomer: customer.isPhoneUsedByOtherCustomer,
    signInType,
  };
  return ObjectMapper.deserialize(Profile, record);
}

const phoneOf = ({ phonePrimary, phoneNumber }: { phonePrimary?: Texts; phoneNumber?: string }): string =>
  phonePrimary?.phoneNumber ?? phoneNumber ?? '';

/** Reads an address of the customer service. Its phone number loses the dialling code. */
export function readCustomerAddress(entry: Fields): Address {
  const { isdCode } = LocaleService.current();
  return ObjectMapper.deserialize(Address, {
    ...entry,
    firstName: entry.fullName,
    phoneNumber: PhoneNumberUtils.removeIsdCodeFrom(phoneOf(entry), isdCode),
    regionAreaName: entry.regionAreaName || entry.city,
    billingAddress: entry.defaultBillingAddress,
    shippingAddress: entry.defaultShippingAddress,
    isDefaultBillingAddress: entry.defaultBillingAddress,
    isDefaultShippingAddress: entry.defaultShippingAddress,
    source: entry,
  });
}

export const transformBLToAddress = ({ content = [] }: CustomerPage): Address[] =>
  content.map(readCustomerAddress);
