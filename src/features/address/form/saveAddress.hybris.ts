import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import type { Address } from '@/models/Address';
import { successOf } from '@/store/answerTo';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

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
    longitude: String(address.longitude),
    latitude: String(address.latitude),
    landmark: address.landmark,
    postalCode: address.postalCode,
    shortAddressCode: address.shortNationalAddress,
    addressType: address.addressType,
  };
}

/** Adds an address to the shopper's book, or changes the one with its id. */
export async function saveAddress(address: Address): Promise<Address> {
  const data = addressPayload(address);
  if (address.id) {
    await successOf((onCallback) =>
      UserActions.updateAddress({ id: address.id, data: { data, onCallback } }),
    );
    return address;
  }
  const answer = await successOf((onCallback) => UserActions.addUserAddress({ data, onCallback }));
  return answer.address as Address;
}
