import { isUnanswered } from '@/api/classifyFailure';
import { errorAfterChange } from '@/api/errorAfterChange';
import { AuthService } from '@/features/session/services/AuthService';
import { attempt } from '@/features/session/state/attempt';
import { StorageService } from '@/storage/StorageService';
import { pollUntil } from '@/utils/pollUntil';
import { AccountService } from './AccountService';

/** Changes the password, and signs in with it, because the back end may end all sessions of the old one. */
export async function changePassword(old: string, next: string): Promise<void> {
  const { username = '' } = (await StorageService.getUserToken()) ?? {};
  const signIn = () => AuthService.signInWithPassword(username, next);
  try {
    await AccountService.changePassword(old, next);
  } catch (error) {
    // After a lost response, the new password tells whether it counts.
    if (isUnanswered(error) && (await pollUntil(signIn, Boolean))) return;
    throw errorAfterChange(error);
  }
  await attempt('The sign-in with the new password', signIn);
}
