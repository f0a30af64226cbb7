import { shopperNow } from '@/store/shopperNow';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { type SavedCart, savedGuestCart } from './savedCarts';

/**
 * The guest's cart after a sign-in, until it is merged. Not merged while an order may still arrive: if that is an order of
 * this cart, its goods would be bought twice; if it is one of the shopper's own cart, the merged goods would be ordered too.
 */
export async function findMergeableGuestCart(): Promise<SavedCart | undefined> {
  const guestCart = shopperNow() ? await savedGuestCart() : undefined;
  const isOrderPending =
    guestCart &&
    ((await ordersAwaitingOutcome.isCartLocked(guestCart.code)) ||
      (await ordersAwaitingOutcome.isAnyOwnCartLocked()));
  return isOrderPending ? undefined : guestCart;
}

export const canMergeGuestCart = async (): Promise<boolean> => (await findMergeableGuestCart()) !== undefined;
