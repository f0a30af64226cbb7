import type { Profile } from '@/features/account/models/Profile';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import type { RequestResult } from '@/store/request';
import { readCodeFailure } from '../codeOutcome';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';
import type { CodeRequest, CodeResult, EntryOptions } from './AuthServiceTypes';
import { checkCode, sendCode } from './customerCodes';
import { noteConfirmedNumber } from './noteConfirmedNumber';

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
    noteConfirmedNumber(request, checkCode(request, code).catch(readCodeFailure)),
};
