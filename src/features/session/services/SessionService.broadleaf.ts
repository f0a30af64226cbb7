import { UserTypes } from '@/api/ApiConstants';
import type { AuthHelper } from '@/api/AuthHelper';
import { AuthenticationRepository } from '@/api/broadleaf/AuthenticationRepository';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { isRefusal } from '@/api/isRefusal';
import type { TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import { ANONYMOUS } from '../AuthConstants';
import { deleteTokens, renewSession } from '../broadleaf/blSession';
import { signOutNotice } from './restoreSession';
import { storeSession } from './storeSession';

/** A guest's token is short-lived and easy to get, so it isn't stored. */
const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const record = await AuthenticationRepository.generateGuestUserAccessToken();
  if (!record?.access_token) throw new Error('No guest token was given');
  TokenAccessorService.guestToken = record.access_token;
  return { ...record, user_type: UserTypes.guest };
});

const session: AuthHelper = {
  async getAccessToken() {
    const shopperToken = await TokenAccessorService.getActiveToken();
    if (shopperToken) return shopperToken;
    // The shop's public pages load without a token.
    if (!TokenAccessorService.guestToken) await loginGuest().catch(() => {});
    return TokenAccessorService.guestToken;
  },
  /** Keeps the shopper's name out of URLs. */
  getUserId: async () => (TokenAccessorService.isUserLoggedIn() ? 'current' : ANONYMOUS),
  isLoggedUser: async () => TokenAccessorService.isUserLoggedIn(),
  async forgetGuestToken() {
    TokenAccessorService.guestToken = undefined;
  },
  renewSession,
  loginGuest,
  /** Public data can still be read as a guest. */
  async endRefusedSession() {
    await storeSession.signOut(true);
    signOutNotice.show();
    return loginGuest();
  },
};

/** The shopper's session for calls to the Hybris back end in the Broadleaf root. */
export const SessionService = {
  ...session,
  /** Asks the server whether it still knows the session, and ends it here if not. */
  async checkSession(): Promise<void> {
    try {
      await renewSession();
    } catch (error) {
      if (isRefusal(error)) await session.endRefusedSession();
      throw error;
    }
  },
  deleteTokens,
};
