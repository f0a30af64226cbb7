import { GrantTypes, UserTypes } from '@/api/ApiConstants';
import type { AuthHelper } from '@/api/AuthHelper';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { CommerceClient } from '@/api/CommerceClient';
import { AUTHORIZATION_HEADER, CONTENT_TYPE_HEADER, ContentTypeHeader } from '@/api/HeaderConstants';
import { isRefusal } from '@/api/isRefusal';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import type { TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import { ANONYMOUS } from '../AuthConstants';
import { deleteTokens, renewSession } from '../broadleaf/blSession';
import { signOutNotice } from './restoreSession';
import { shopperSession } from './shopperSession';

/** A guest's token is short-lived and easy to get, so it isn't stored. */
const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const { ANONYMOUS_CLIENT_ID, ANONYMOUS_CLIENT_SECRET } = BuildConfig;
  const { access_token } = await CommerceClient.request<Partial<TokenRecord>>({
    url: ConfigHelper.getBasicAuthURL(),
    method: 'post',
    headers: {
      [CONTENT_TYPE_HEADER]: ContentTypeHeader.urlEncoded,
      [AUTHORIZATION_HEADER]: `Basic ${btoa(`${ANONYMOUS_CLIENT_ID}:${ANONYMOUS_CLIENT_SECRET}`)}`,
    },
    params: { grant_type: GrantTypes.clientCredentials },
  });
  if (!access_token) throw new Error('No guest token was given');
  TokenAccessorService.guestToken = access_token;
  return { access_token, user_type: UserTypes.guest };
});

const session: AuthHelper = {
  async getAccessToken() {
    const { accessToken, isUserLoggedIn } = TokenAccessorService;
    if (isUserLoggedIn() && accessToken) return accessToken;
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
    await shopperSession.signOut(true);
    signOutNotice.show();
    return loginGuest();
  },
};

/** The shopper's session for calls to the Hybris back end in the Broadleaf root. */
export const SessionService = {
  ...session,
  /** Asks the server whether it still knows the session, and ends it here if not. */
  async renewOrEndSession(): Promise<void> {
    try {
      await renewSession();
    } catch (error) {
      if (isRefusal(error)) await session.endRefusedSession();
      throw error;
    }
  },
  deleteTokens,
};
