/*
 * Hands the check of a code to `profileChanges.noteAfter`, with a function that turns a verified
 * result into profile fields in the shape of the current root.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { profileChanges } from '@/features/account/services/profileChanges';
import { isHybris } from '@/root';
import { shopperNow } from '@/store/shopperNow';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { outcomeOf } from '../codeOutcome';
import type { CodeRequest, CodeResult } from './AuthServiceTypes';

/** After the right code, a signed-in shopper's own number is confirmed, even if the profile shows that only later. */
export const noteConfirmedNumber = (
  { mobileNumber, order, giftCard }: CodeRequest,
  check: Promise<CodeResult>,
): Promise<CodeResult> =>
  profileChanges.noteAfter(check, (result) => {
    // `undefined` stands for no change: a guest has no profile, and a code for an order or gift
    // card doesn't confirm the profile's number.
    if (!shopperNow() || order || giftCard || outcomeOf(result) !== 'verified') return undefined;
    const phoneNumber = PhoneNumberUtils.digitsWithIsdCode(mobileNumber);
    return isHybris
      ? { mobileNumber: phoneNumber, isMobileNumberVerificationRequired: false }
      : { phone: { phoneNumber, countryCode: ConfigHelper.isdCode() }, isCustomerVerified: true };
  });
