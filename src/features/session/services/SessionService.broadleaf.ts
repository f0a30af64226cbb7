import { type AuthHelper, signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { AUTHORIZATION_HEADER, CONTENT_TYPE_HEADER, ContentTypeHeader } from '@/api/HeaderConstants';
import { isRenewalRefused } from '@/api/sessionRefusals';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import type { TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import { discardSession, renewSession, tokens } from '../broadleaf/blSession';
import { CookieManager } from '../broadleaf/CookieManager';
import { isSignedIn } from '../state/isSignedIn';
import { signOutNotice } from './restoreSession';
import { throwIfSessionNeeded } from './sessionNeeded';
import { shopperSession } from './shopperSession';

/** A guest's token is short-lived and easy to get, so it isn't stored. */
const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
  const { ANONYMOUS_CLIENT_ID, ANONYMOUS_CLIENT_SECRET } = BuildConfig;
  const { access_token } = await CommerceClient.post<TokenRecord>(
    ConfigHelper.getBasicAuthURL(),
    undefined,
    { grant_type: 'client_credentials' },
    {
      isRepeatable: true,
      expects: ['access_token'],
      headers: {
        [CONTENT_TYPE_HEADER]: ContentTypeHeader.urlEncoded,
        [AUTHORIZATION_HEADER]: `Basic ${btoa(`${ANONYMOUS_CLIENT_ID}:${ANONYMOUS_CLIENT_SECRET}`)}`,
      },
    },
  );
  tokens.guest = access_token;
  return { access_token, user_type: 'guest' };
});

const session: AuthHelper = {
  async getAccessToken() {
    if (isSignedIn() && tokens.member) return tokens.member;
    // The shop's public pages load without a token.
    if (!tokens.guest) await loginGuest().catch(() => {});
    return tokens.guest;
  },
  isLoggedUser: async () => isSignedIn(),
  async forgetGuestToken() {
    tokens.guest = undefined;
  },
  renewSession,
  loginGuest,
  /** Public data can still be read as a guest. */
  async endRefusedSession() {
    throwIfSessionNeeded();
    await shopperSession.signOut(true);
    signOutNotice.show();
    return loginGuest();
  },
};

/** The shopper's session for calls to the Hybris back end in the Broadleaf root. */
export const SessionService = {
  ...session,
  /** Lets the clients send the shopper's token. */
  start(): void {
    tokens.member = undefined;
    tokens.guest = undefined;
    CookieManager.clearCookies();
    signInSession.provide(SessionService);
  },
  /** Asks the server whether it still knows the session, and ends it here if not. */
  async renewOrEndSession(): Promise<void> {
    try {
      await renewSession();
    } catch (error) {
      if (isRenewalRefused(error)) await session.endRefusedSession();
      throw error;
    }
  },
  discardSession,
};
