import { ApiClientError, type BackEndErrorEntry } from '@/api/ApiClientError';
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

/** The reason of an error about the cart; undefined for all other errors. */
function readCartErrorReason(error: unknown): string | undefined {
  if (!(error instanceof ApiClientError)) return undefined;
  const { statusCode, original, errors = [] } = error.details;
  const cartError = [errors[0], original as BackEndErrorEntry | undefined].find(
    (entry) => entry?.type === HybrisErrorTypes.CartError,
  );
  if (statusCode !== HttpStatusCode.BadRequest || !cartError) return undefined;
  return cartError.reason || HybrisErrorTypes.CartNotFound;
}

/** True when the cart to change is gone. A refused change may be an error about the cart, too. */
export const isMissingCart = (error: unknown): boolean =>
  readCartErrorReason(error) === HybrisErrorTypes.CartNotFound;

/** The same for a cart that was to be read: for changes, 404 may also be about the product. */
export const isReadCartMissing = (error: unknown): boolean =>
  readCartErrorReason(error) !== undefined || isMissing(error);

/** True for an ordered cart: it can be read, but not changed. */
export const isOrdered = ({ status }: BroadleafCart): boolean => status === 'SUBMITTED';
