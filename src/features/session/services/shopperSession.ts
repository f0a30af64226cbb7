import { isUnanswered } from '@/api/classifyFailure';
import type { Profile } from '@/features/account/models/Profile';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import type { RequestResult } from '@/store/request';
import { OtpStatus } from '@/utils/constants/account';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { pollUntil } from '@/utils/pollUntil';
import { readCodeFailure } from '../codeOutcome';
import { isSignedIn } from '../state/isSignedIn';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';
import type { CodeRequest, CodeResult, EntryOptions } from './AuthServiceTypes';
import { checkCode, sendCode } from './customerCodes';
import { noteConfirmedNumber } from './noteConfirmedNumber';

/** A code works only once. If the response to its check was lost, the shopper's profile tells whether it was right. */
async function recheckNumber(request: CodeRequest, error: unknown): Promise<CodeResult> {
  const { mobileNumber, isForDevice, order, giftCard } = request;
  const number = PhoneNumberUtils.digitsWithIsdCode(mobileNumber);
  const isConfirmed = (profile: Profile | null): boolean =>
    profile?.isNumberConfirmed === true &&
    PhoneNumberUtils.digitsWithIsdCode(profile.mobileNumber) === number;
  const isOwnNumber = isSignedIn() && !isForDevice && !order && !giftCard;
  const profile =
    isUnanswered(error) && isOwnNumber && (await pollUntil(shopperSession.reloadProfile, isConfirmed, 2));
  return profile && isConfirmed(profile) ? { status: OtpStatus.CONFIRMED } : readCodeFailure(error);
}

/** The steps of a session that are the same in both roots. */
export const shopperSession = {
  enter: (token: TokenRecord, options: EntryOptions = {}): Promise<RequestResult> =>
    dispatchAndWait((callback) =>
      UserActions.continueSession({
        ...options,
        token,
        callback,
      }),
    ),
  signOut: (isRefused = false): Promise<RequestResult> =>
    dispatchAndWait((callback) => UserActions.logoutUser({ callback, isRefused })),
  async reloadProfile(): Promise<Profile | null> {
    await dispatchAndWait((callback) => UserActions.fetchUserProfile(callback));
    return UserSelector.getUserProfile(getState());
  },
  sendCode: (request: CodeRequest): Promise<CodeResult> => sendCode(request).catch(readCodeFailure),
  checkCode: (request: CodeRequest, code: string): Promise<CodeResult> =>
    noteConfirmedNumber(
      request,
      checkCode(request, code).catch((error) => recheckNumber(request, error)),
    ),
};
