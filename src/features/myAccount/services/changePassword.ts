import { ApiClientError } from '@/api/ApiClientError';
import { AuthService } from '@/features/session/services/AuthService';
import { endOfSession, SessionChanged } from '@/features/session/services/sessionChanges';
import { keepSessionDuring } from '@/features/session/services/sessionNeeded';
import { signInIfAccepted } from '@/features/session/services/signInIfAccepted';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StorageService } from '@/storage/StorageService';
import { getState } from '@/store/getState';
import { rememberShopperNow } from '@/store/shopperNow';
import { AccountService } from './AccountService';

/** Changes the password, and signs in with it, because the back end may end all sessions of the old one. */
export async function changePassword(old: string, next: string): Promise<void> {
  const { username = '' } = (await StorageService.getUserToken()) ?? {};
  // Who has signed in with a mobile number may have another one by now.
  const email = UserSelector.getUserProfile(getState())?.email;
  const hasShopperChanged = rememberShopperNow();
  const signIn = async () => {
    await endOfSession.wait();
    // After a sign-out, the next shopper would get this one's session.
    if (hasShopperChanged()) throw new SessionChanged();
    return AuthService.signInWithPassword(email || username, next);
  };
  await AccountService.checkSession();
  await keepSessionDuring(
    AccountService.changePassword(old, next)
      // Only a sign-in proves the change: a server may refuse it in words of its own.
      .then(() => Promise.reject(new ApiClientError('', { statusCode: 0 })))
      .catch((error) => signInIfAccepted(error, signIn)),
  );
}
