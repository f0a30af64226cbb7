import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { StorageService } from '@/storage/StorageService';
import { readDate } from '@/utils/dates';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';

interface TokenResponse {
  token: { tokenString: string; expirationTime: string };
}

let currentToken: { cartId: string; token: string; expiresAt: number } | undefined;

const hasTokenFor = (cartId: string): boolean =>
  currentToken?.cartId === cartId && currentToken.expiresAt > Date.now();

/** Loads the token saved in the last run. Its cart and expiry are unknown: when the service refuses it, call `renew`. */
async function assumeSavedTokenFits(cartId: string): Promise<void> {
  if (currentToken) return;
  const token = await StorageService.getBLCartGuestUserToken();
  if (token) currentToken = { cartId, token, expiresAt: Infinity };
}

async function renew(cartId: string, version?: number): Promise<string> {
  startPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN);
  const path = `api/cart-operations/cart/${encodeURIComponent(cartId)}/guest-token`;
  const response = await BLCheckoutClient.post<TokenResponse>(path, undefined, undefined, {
    headers: { ...blHeaders.context(), ...blHeaders.cart({ version }) },
    expects: ['token'],
  }).finally(() => endPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN));
  const { tokenString, expirationTime } = response.token;
  currentToken = {
    cartId,
    token: tokenString,
    expiresAt: readDate(expirationTime, 0)?.getTime() ?? Infinity,
  };
  await StorageService.setBLCartGuestUserToken(tokenString);
  return tokenString;
}

/** The token that guests send with each request about their cart. */
export const guestCartToken = {
  async getOrRenew(cartId: string, version?: number): Promise<string> {
    await assumeSavedTokenFits(cartId);
    return hasTokenFor(cartId) ? currentToken!.token : renew(cartId, version);
  },
  /** The token that the cart had last. An ordered cart gets no further one. */
  async getLast(cartId: string): Promise<string | undefined> {
    await assumeSavedTokenFits(cartId);
    return currentToken?.cartId === cartId ? currentToken.token : undefined;
  },
  renew,
};
