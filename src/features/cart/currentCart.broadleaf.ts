import type { BroadleafCart } from './broadleaf/BroadleafCart';
import { getCheckoutCart, getCurrentCart } from './broadleaf/cartInStore';
import { isPaymentAwaited } from './isPaymentAwaited';
import { savedOwnCart } from './services/savedCarts';

/** The cart's id in the store, else the one saved in the last run. */
export async function findBasketId(): Promise<string> {
  const storedId = getCurrentCart()?.id;
  if (storedId) return storedId;
  return (await savedOwnCart())?.guid ?? '';
}

export const findCartIdToPay = async (): Promise<string> => getCheckoutCart()?.id || findBasketId();

/**
 * True for a cart that was ordered, or that the shop has given up: it can be read, but not changed. Some shops number an
 * order before it is paid, while its cart is still open.
 */
export function isClosed(cart?: BroadleafCart | null): boolean {
  if (!cart || cart.status === 'IN_PROCESS' || isPaymentAwaited(cart)) return false;
  return Boolean(cart.orderNumber) || /^(SUBMITTED|CANCEL|CLOSED|COMPLETE|EXPIRED)/.test(String(cart.status));
}

/** The same for a cart that may also await its payment. A change would end that payment, or be refused. */
export const isTaken = (cart?: BroadleafCart | null): boolean => isClosed(cart) || isPaymentAwaited(cart);
