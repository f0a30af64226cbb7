import { ConfigHelper } from '@/config/ConfigHelper';
import { getCheckoutCart } from '@/features/cart/broadleaf/cartInStore';
import { getMainFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { guestCartToken } from '@/features/cart/broadleaf/guestCartToken';
import { customerId } from '@/features/session/broadleaf/customerId';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readDelivery } from '@/features/shipping/broadleaf/readCartChoice';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { getState } from '@/store/getState';
import { toBase64Url } from '@/utils/base64Url';
import { withTimeout } from '@/utils/withTimeout';

const TOKEN_TIMEOUT_MS = 3000;

/**
 * The token of a guest's cart; undefined for members. A new one if possible: it also has to open the order until its code
 * is entered, and an ordered cart gets no further one.
 */
export async function loadGuestToken(cartId: string): Promise<string | undefined> {
  if (isSignedIn()) return undefined;
  const { version = 0 } = getCheckoutCart() ?? {};
  const newToken = withTimeout(TOKEN_TIMEOUT_MS, guestCartToken.renew(cartId, version));
  return newToken.catch(() => guestCartToken.getOrRenew(cartId, version));
}

/** The payer and the cart as one text, which the gateway passes on to the checkout. */
export async function encodePaymentContext(cartId: string, extraFields: object): Promise<string> {
  const guestToken = await loadGuestToken(cartId);
  const payer = guestToken ? { accessToken: guestToken, defaultCard: 'true' } : { customerId: customerId() };
  return toBase64Url(
    JSON.stringify({
      ...payer,
      cartId,
      ...extraFields,
      appId: PlatformUtils.getPlatform(),
      rgn: ConfigHelper.getCountryCode(),
      lang: ConfigHelper.getLanguage(),
    }),
  );
}

/** E-mail address for news about the order. Guests use the recipient's. */
export function getOrderEmail(): string {
  const cart = getCheckoutCart();
  const group = cart && (readDelivery(cart) ?? getMainFulfillmentGroup(cart));
  const shopper = UserSelector.getLoginResponse(getState());
  return shopper?.email_address || String(group?.address?.emailAddress ?? '');
}
