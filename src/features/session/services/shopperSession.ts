/*
 * Enters, leaves and reloads a session by dispatching user actions and waiting for their
 * callbacks, and sends and checks codes for phone numbers. When a code concerns the shopper's own
 * number, `checkOwnNumber` also notes the confirmed number for the profile. Other failures of a
 * code are turned into a result by `readCodeFailure`.
 */
import { isUnanswered } from '@/api/classifyFailure';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { profileChanges } from '@/features/account/services/profileChanges';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import type { RequestResult } from '@/store/request';
import { OtpStatus } from '@/utils/constants/account';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { pollUntil } from '@/utils/pollUntil';
import { outcomeOf, readCodeFailure } from '../codeOutcome';
import { isSignedIn } from '../state/isSignedIn';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';
import type { CodeRequest, CodeResult, EntryOptions } from './AuthServiceTypes';
import { checkCode, sendCode } from './customerCodes';

/** The right code confirms a shopper's own number, even if the profile shows that only later. */
function checkOwnNumber({ mobileNumber, isForDevice }: CodeRequest, check: Promise<CodeResult>) {
  const phoneNumber = PhoneNumberUtils.digitsWithIsdCode(mobileNumber);
  // Both numbers are compared as digits with the country's code, so a different notation doesn't
  // count as another number.
  const isConfirmed = (profile: Profile | null): boolean =>
    profile?.isNumberConfirmed === true &&
    PhoneNumberUtils.digitsWithIsdCode(profile.mobileNumber) === phoneNumber;
  const answer = check.catch(async (error) => {
    // A code works only once. If the response to its check was lost, the profile tells whether it was right.
    const isLost = isUnanswered(error) && !isForDevice;
    // Polls at most twice. Without a lost response this is `false`, and the next line reads the
    // failure instead.
    const profile = isLost && (await pollUntil(shopperSession.reloadProfile, isConfirmed, 2));
    return profile && isConfirmed(profile) ? { status: OtpStatus.CONFIRMED } : readCodeFailure(error);
  });
  return profileChanges.noteAfter(answer, (result) => {
    if (outcomeOf(result) !== 'verified') return undefined;
    return isHybris
      ? { mobileNumber: phoneNumber, isMobileNumberVerificationRequired: false }
      : { phone: { phoneNumber, countryCode: ConfigHelper.isdCode() }, isCustomerVerified: true };
  });
}

/** The steps of a session that are the same in both roots. */
export const shopperSession = {
  enter: (token: TokenRecord, options: EntryOptions = {}): Promise<RequestResult> =>
    dispatchAndWait((callback) => UserActions.continueSession({ ...options, token, callback })),
  signOut: (isRefused = false): Promise<RequestResult> =>
    dispatchAndWait((callback) => UserActions.logoutUser({ callback, isRefused })),
  // The fetch's own result isn't looked at: the caller gets the profile that the store holds
  // afterwards, or null.
  async reloadProfile(): Promise<Profile | null> {
    await dispatchAndWait((callback) => UserActions.fetchUserProfile(callback));
    return UserSelector.getUserProfile(getState());
  },
  // A proven number gets no code to check later, so the answer to the sending already confirms it.
  sendCode: (request: CodeRequest): Promise<CodeResult> =>
    request.isProven ? checkOwnNumber(request, sendCode(request)) : sendCode(request).catch(readCodeFailure),
  checkCode(request: CodeRequest, code: string): Promise<CodeResult> {
    const check = checkCode(request, code);
    // Read before the check is answered, so what counts is who was signed in when the code was
    // entered.
    const isOwnNumber = isSignedIn() && !request.order && !request.giftCard;
    return isOwnNumber ? checkOwnNumber(request, check) : check.catch(readCodeFailure);
  },
};
