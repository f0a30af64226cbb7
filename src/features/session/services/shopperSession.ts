import type { Profile } from '@/features/account/models/Profile';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import type { RequestResult } from '@/store/request';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';
import type { EntryOptions } from './AuthServiceTypes';

/** Session steps that go through the store in both roots. */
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
};
