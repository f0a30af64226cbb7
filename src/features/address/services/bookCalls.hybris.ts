import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields } from '@/features/session/state/userFields';
import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { BookCalls } from './bookCallsTypes';

/** An address as every form of this root sends it. */
export function addressPayload(address: Address): Record<string, unknown> {
  const { isdCode, countryCode } = LocaleService.current();
  return {
    firstName: address.firstName,
    cellphone: PhoneNumberUtils.addIsdCodeTo(address.phoneNumber, isdCode),
    email: address.emailAddress,
    line1: address.addressLine1,
    line2: address.addressLine2,
    'country.isocode': address.country || countryCode,
    'region.isocode': address.regionCode,
    'area.code': address.regionAreaCode,
    defaultAddress: address.isDefaultAddress,
    shippingAddress: address.isShippingAddress,
    longitude: String(address.longitude ?? ''),
    latitude: String(address.latitude ?? ''),
    landmark: address.landmark,
    postalCode: address.postalCode,
    shortAddressCode: address.shortNationalAddress,
    addressType: address.addressType,
  };
}

export const bookCalls: BookCalls = {
  add: (address) =>
    UserRepository.addAddress({
      params: baseFields(),
      data: addressPayload(address),
    }),
  change: (address) =>
    UserRepository.updateAddress({
      id: address.id,
      data: { ...addressPayload(address), appId: baseFields().appId },
    }),
  makeDefault: ({ id }) =>
    UserRepository.setDefaultAddress({
      id,
      params: { ...baseFields(), defaultAddress: true },
    }),
  remove: (id) => UserRepository.deleteAddress({ id, params: baseFields() }),
};
