import { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { HttpStatusCode } from '@/api/HttpConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CreateCartRequest } from './broadleaf/BLCartRepository';
import type { BroadleafCart } from './broadleaf/BroadleafCart';
import { cartCalls } from './broadleaf/cartCalls';
import { checkoutCart, storedCart } from './broadleaf/storedCart';
import { savedGuestCart, savedMemberCart } from './services/savedCarts';
import { throwIfCartLocked } from './services/throwIfCartLocked';

/** The cart's id in the store, else the one saved in the last run. */
export async function currentCartId(): Promise<string> {
  const storedId = storedCart()?.id;
  if (storedId) return storedId;
  const savedCart = await (TokenAccessorService.isUserLoggedIn() ? savedMemberCart() : savedGuestCart());
  return savedCart?.guid ?? '';
}

export const checkoutCartId = async (): Promise<string> => checkoutCart()?.id || currentCartId();

export function isMissingCart(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, original, errors = [] } = error.details;
  const { type } = (original ?? {}) as { type?: string };
  const isOfCart = [errors[0]?.type, type].includes(HybrisErrorTypes.CartError);
  return statusCode === HttpStatusCode.BadRequest && isOfCart;
}

/** True for an ordered cart: it can be read, but not changed. */
export const isOrdered = ({ status }: BroadleafCart): boolean => status === 'SUBMITTED';

/** Makes a change in the shopper's cart. Without a cart, `create` makes one that includes the change. */
export async function changeOrCreateCart<Answer>(
  change: (cartId: string) => Promise<Answer>,
  create: () => Promise<Answer>,
): Promise<Answer> {
  const cartId = await currentCartId();
  try {
    if (cartId) return await change(cartId);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  // A member may have opened a cart on another phone.
  const cart = TokenAccessorService.isUserLoggedIn() ? await cartCalls.resolveCart() : undefined;
  if (!cart) return create();
  await throwIfCartLocked(cart.id);
  return change(cart.id);
}

export const buildPriceCartRequest = (): CreateCartRequest['priceCartRequest'] => ({
  locale: ConfigHelper.getHeaderLocale(),
  currency: ConfigHelper.getISOCurrencyCode(),
});
