import { useSelector } from 'react-redux';
import type { Order } from '@/features/orders/models/Order';
import { UserSelector } from '@/features/session/state/UserSelector';
import { AccountEnquiryStatus } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { useOptionalData } from '@/store/useOptionalData';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { LoyaltyService } from '../services/LoyaltyService';

const isNumberOfMember = async (number: string): Promise<boolean> =>
  (await LoyaltyService.lookUp(number)).accountEnquiryResult !== AccountEnquiryStatus.NoAccount;

/**
 * Whether a guest's order has the number of a member; undefined until that is known. Hybris tells it to nobody who isn't
 * signed in, and an e-mail address that has an account comes first.
 */
export function useGuestMembership({ guestCustomer, deliveryAddress }: Order): boolean | undefined {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const number =
    isHybris || isSignedIn || !guestCustomer
      ? ''
      : PhoneNumberUtils.addIsdCodeTo(deliveryAddress.phoneNumber);
  const isMember = useOptionalData(isNumberOfMember, number, false);
  return number === '' ? false : isMember;
}
