import { BLCheckoutClient, type GuestCartToken } from '@/api/broadleaf/BLCheckoutClient';
import type { TokenRecord } from '@/storage/tokenStorage';
import { beginSession } from '../services/sessionChanges';
import {
  type AppleCredentials,
  BLAuthFlowApi,
  type BLRegistration,
  type Credentials,
  type FacebookCredentials,
} from './BLAuthFlowApi';
import { openSession, readLoginResponse } from './blSession';
import { CookieManager } from './CookieManager';

/** Signs shoppers in and out at the Broadleaf authorisation server. */
export const BLAuthenticationService = {
  login: (credentials: Credentials): Promise<TokenRecord> =>
    openSession(() => BLAuthFlowApi.login(credentials)),
  loginWithFacebook: (credentials: FacebookCredentials): Promise<TokenRecord> =>
    openSession(() => BLAuthFlowApi.loginWithFacebook(credentials)),
  loginWithApple: (credentials: AppleCredentials): Promise<TokenRecord> =>
    openSession(() => BLAuthFlowApi.loginWithApple(credentials)),
  /** Nothing when the shopper must first follow the link in an e-mail. */
  async signUp(registration: BLRegistration): Promise<TokenRecord | undefined> {
    CookieManager.clearCookies();
    beginSession();
    const answer = await BLAuthFlowApi.signup(registration);
    return readLoginResponse(answer) && openSession(async () => answer);
  },
  /** Opens a guest's cart to this phone. */
  getBLGuestToken: ({ cartId, version }: { cartId: string; version?: number }): Promise<GuestCartToken> =>
    BLCheckoutClient.instance.generateGuestToken(cartId, { version }),
};
