import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCheckoutClient } from '@/api/broadleaf/clients';
import { StorageService } from '@/storage/StorageService';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';

interface GuestCartToken {
  token: { tokenString: string; expirationTime: string };
}

interface Held {
  cartId: string;
  token: string;
  expiresAt: number;
}

let held: Held | undefined;

const isGood = (cartId: string): boolean => held?.cartId === cartId && held.expiresAt > Date.now();

/** Tries the last run's token, also for a cart that was ordered: the service gives no new one for it. */
async function restore(cartId: string): Promise<void> {
  if (held) return;
  const token = await StorageService.getBLCartGuestUserToken();
  if (token) held = { cartId, token, expiresAt: Infinity };
}

async function renew(cartId: string, version?: number): Promise<GuestCartToken> {
  startPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN);
  const path = `api/cart-operations/cart/${encodeURIComponent(cartId)}/guest-token`;
  const answer = await BLCheckoutClient.post<GuestCartToken>(path, undefined, undefined, {
    headers: blHeaders.cart({ version }),
    expects: ['token'],
  }).finally(() => endPerformanceTracking(PerfAPIBreakPoints.API_GUEST_TOKEN));
  const { tokenString, expirationTime } = answer.token;
  held = { cartId, token: tokenString, expiresAt: Date.parse(expirationTime) || Infinity };
  await StorageService.setBLCartGuestUserToken(tokenString);
  return answer;
}

/** The token that calls for a guest's cart need. */
export const guestCartToken = {
  async of(cartId: string, version?: number): Promise<string> {
    await restore(cartId);
    if (!isGood(cartId)) await renew(cartId, version);
    return held!.token;
  },
  /** The token that the cart had last. An ordered cart gets no further one. */
  async lastOf(cartId: string): Promise<string | undefined> {
    await restore(cartId);
    return held?.cartId === cartId ? held.token : undefined;
  },
  renew,
};
