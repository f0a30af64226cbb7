import type { HttpAnswer } from '@/platform/HttpExchangeTypes';
import type { TokenRecord } from '@/storage/tokenStorage';
import { beginSession, endOfSession } from '../services/sessionChanges';
import type { BLRegistration } from './authForms';
import {
  type AppleCredentials,
  BLAuthFlowApi,
  type Credentials,
  type FacebookCredentials,
} from './BLAuthFlowApi';
import { readLoginResponse, signInWith } from './blSession';
import { CookieManager } from './CookieManager';

async function signIn(requestToken: () => Promise<HttpAnswer>): Promise<TokenRecord> {
  await endOfSession.wait();
  return signInWith(requestToken);
}

/** Signs shoppers in at the Broadleaf authorisation server. */
export const BLAuthenticationService = {
  login: (credentials: Credentials): Promise<TokenRecord> => signIn(() => BLAuthFlowApi.login(credentials)),
  loginWithFacebook: (credentials: FacebookCredentials): Promise<TokenRecord> =>
    signIn(() => BLAuthFlowApi.loginWithFacebook(credentials)),
  loginWithApple: (credentials: AppleCredentials): Promise<TokenRecord> =>
    signIn(() => BLAuthFlowApi.loginWithApple(credentials)),
  /** Resolves with nothing when the shopper must first open a link in an e-mail. */
  async signUp(registration: BLRegistration): Promise<TokenRecord | undefined> {
    await endOfSession.wait();
    CookieManager.clearCookies();
    beginSession();
    const answer = await BLAuthFlowApi.signup(registration);
    return readLoginResponse(answer) && signInWith(async () => answer);
  },
};
