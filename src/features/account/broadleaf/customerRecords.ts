import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { readEach } from '@/utils/readEach';
import { readPhoneNumber } from '@/utils/readPhoneNumber';
import { Profile } from '../models/Profile';
import type { CustomerPage } from './BLCustomerRepository';

type Fields = Record<string, unknown>;

/** A customer of the Broadleaf service as the app's profile; the login type is the service that was used. */
export function transformBLToProfile(customer: Fields, signInType: string): Profile {
  const attributes = customer.attributes as Partial<Record<string, string>> | undefined;
  // Profiles keep the dialling code.
  const phone = readPhoneNumber(customer, attributes?.isdCode);
  const record = {
    ...customer,
    uid: customer.id,
    displayUid: customer.username,
    mobileNumber: phone,
    mobileNumberUnverified: phone,
    isdCode: attributes?.isdCode,
    isMobileNumberVerificationRequired: customer.isCustomerVerified ?? customer.customerVerified,
    defaultCNCStoreCode: attributes?.default_inventory_location_id,
    phoneUsedByOtherCustomer: customer.isPhoneUsedByOtherCustomer,
    signInType,
  };
  return readModel(Profile, record);
}

/** Reads an address of the customer service. Its phone number loses the dialling code. */
export function readCustomerAddress(entry: Fields): Address {
  const { isdCode } = LocaleService.current();
  return readModel(Address, {
    ...entry,
    phonePrimary: PhoneNumberUtils.removeIsdCodeFrom(readPhoneNumber(entry), isdCode),
    regionAreaName: entry.regionAreaName || entry.city,
    shippingAddress: entry.defaultShippingAddress,
    source: entry,
  });
}

export const transformBLToAddress = ({ content = [] }: CustomerPage): Address[] =>
  readEach(content, readCustomerAddress);
