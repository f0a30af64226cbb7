import type { GuestValues } from '@/features/signIn/finishAuthJourney';
import { isHybris } from '@/root';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Confirmation } from '../Confirmation';

/** Values of a guest's order for a new account, which takes over the order. */
export function guestValuesOf({
  order,
  isConfirmed,
}: Pick<Confirmation, 'order' | 'isConfirmed'>): GuestValues {
  const { code: orderCode, emailId, deliveryAddress } = order;
  const mobileNumber = PhoneNumberUtils.numberHere(deliveryAddress.phoneNumber);
  return {
    mobileNumber,
    // Broadleaf wants a code of its own with the registration.
    mobileVerified: isHybris && isConfirmed && mobileNumber !== '',
    fullName: deliveryAddress.firstName.replace(/\s{2,}/g, ' '),
    emailId,
    orderCode,
  };
}
