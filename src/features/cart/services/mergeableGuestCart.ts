import { shopperNow } from '@/store/shopperNow';
import { isGuestCartOpen } from './isGuestCartOpen';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { type SavedCart, savedGuestCart } from './savedCarts';

/** Some shops close a cart before it is paid, and open it again when nobody has paid. */
const isClosedForPayment = async (cart: SavedCart): Promise<boolean> =>
  (await ordersAwaitingOutcome.findByCart(cart.code)) !== undefined && !(await isGuestCartOpen(cart));

/**
 * The guest's cart after a sign-in, until it is merged. Not merged while an order may still arrive: if that is an order of
 * this cart, its goods would be bought twice; if it is one of the shopper's own cart, the merged goods would be ordered too.
 */
export async function findMergeableGuestCart(): Promise<SavedCart | undefined> {
  const guestCart = shopperNow() ? await savedGuestCart() : undefined;
  const isOrderPending =
    guestCart &&
    ((await ordersAwaitingOutcome.isCartLocked(guestCart.code)) ||
      (await ordersAwaitingOutcome.isAnyOwnCartLocked()) ||
      (await isClosedForPayment(guestCart)));
  return isOrderPending ? undefined : guestCart;
}

export const canMergeGuestCart = async (): Promise<boolean> => (await findMergeableGuestCart()) !== undefined;
