import { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { HttpStatusCode } from '@/api/HttpConstants';
import { isMissing } from '@/api/isMissing';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import type { BroadleafCart } from './broadleaf/BroadleafCart';
import { getCheckoutCart, getCurrentCart } from './broadleaf/cartInStore';
import { savedGuestCart, savedMemberCart } from './services/savedCarts';

/** The cart's id in the store, else the one saved in the last run. */
export async function findBasketId(): Promise<string> {
  const storedId = getCurrentCart()?.id;
  if (storedId) return storedId;
  const savedCart = await (isSignedIn() ? savedMemberCart() : savedGuestCart());
  return savedCart?.guid ?? '';
}

export const findCartIdToPay = async (): Promise<string> => getCheckoutCart()?.id || findBasketId();

export function isMissingCart(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, original, errors = [] } = error.details;
  const { type } = (original ?? {}) as { type?: string };
  const isOfCart = [errors[0]?.type, type].includes(HybrisErrorTypes.CartError);
  return statusCode === HttpStatusCode.BadRequest && isOfCart;
}

/** The same for a cart that was to be read: for changes, 404 may also be about the product. */
export const isReadCartMissing = (error: unknown): boolean => isMissingCart(error) || isMissing(error);

/** True for an ordered cart: it can be read, but not changed. */
export const isOrdered = ({ status }: BroadleafCart): boolean => status === 'SUBMITTED';
