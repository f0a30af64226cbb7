import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';

interface User {
  token?: { user_type?: string; username?: string } | null;
  loginResponse?: { customer_id?: string } | null;
  profile?: { id?: string; email?: string; overview?: { customerPK?: string } } | null;
}

const userOf = (state: unknown): User => (state as { user?: User } | null)?.user ?? {};

/** The back end's name for the shopper. Guests have none. */
export function shopperOf(state: unknown): string {
  const { token, loginResponse } = userOf(state);
  if (!isHybris) return loginResponse ? loginResponse.customer_id || 'signed in' : '';
  return token && !StorageService.isUserTypeGuest(token.user_type) ? token.username || 'signed in' : '';
}

/** The shopper's account. At Hybris, members may sign in under another name, such as their mobile number. */
export function accountOf(state: unknown): string {
  const shopper = shopperOf(state);
  return (isHybris && shopper && userOf(state).profile?.email?.toLowerCase()) || shopper;
}

/** The shopper's number at the back end, never the e-mail address; nothing for guests. */
export function customerIdOf(state: unknown): string | undefined {
  const { profile } = userOf(state);
  return (isHybris ? profile?.overview?.customerPK : profile?.id) || undefined;
}
