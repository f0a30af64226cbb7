import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { StorageService } from '@/storage/StorageService';
import { readDate } from '@/utils/dates';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';

interface TokenResponse {
  token: { tokenString: string; expirationTime: string };
}

/** The last token of each cart. While a cart is closed for its payment, it gets no further one. */
const tokens = new Map<string, { token: string; expiresAt: number }>();

/** Loads the token saved in the last run. Its cart and expiry are unknown: when the service refuses it, call `renew`. */
async function assumeSavedTokenFits(cartId: string): Promise<void> {
  if (tokens.size > 0) return;
  const token = await StorageService.getBLCartGuestUserToken();
  if (token) tokens.set(cartId, { token, expiresAt: Infinity });
}

async function renew(cartId: string, version?: number): Promise<string> {
  startPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN);
  const path = `api/cart-operations/cart/${encodeURIComponent(cartId)}/guest-token`;
  const response = await BLCheckoutClient.post<TokenResponse>(path, undefined, undefined, {
    headers: { ...blHeaders.context(), ...blHeaders.cart({ version }) },
    expects: ['token'],
  }).finally(() => endPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN));
  const { tokenString: token, expirationTime } = response.token;
  const expiresAt = readDate(expirationTime, 0)?.getTime() ?? 0;
  // On a phone whose clock is ahead, each token would seem to have expired.
  tokens.set(cartId, { token, expiresAt: expiresAt > Date.now() ? expiresAt : Infinity });
  await StorageService.setBLCartGuestUserToken(token);
  return token;
}

/** The token that guests send with each request about their cart. */
export const guestCartToken = {
  async getOrRenew(cartId: string, version?: number): Promise<string> {
    await assumeSavedTokenFits(cartId);
    const { token, expiresAt = 0 } = tokens.get(cartId) ?? {};
    return token && expiresAt > Date.now() ? token : renew(cartId, version);
  },
  /** The token that the cart had last. An ordered cart gets no further one. */
  async getLast(cartId: string): Promise<string | undefined> {
    await assumeSavedTokenFits(cartId);
    return tokens.get(cartId)?.token;
  },
  renew,
};
