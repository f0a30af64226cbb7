import { isSignedIn } from '@/features/session/state/isSignedIn';
import { isClosed, isTaken } from '../currentCart';
import { findAndStoreMemberCart } from '../services/mergeOrOpenCart.broadleaf';
import { ordersAwaitingOutcome } from '../services/ordersAwaitingOutcome';
import type { BroadleafCart } from './BroadleafCart';
import { CheckoutRepository } from './CheckoutRepository';
import { callAndStore } from './callAndStore';
import { getCurrentCart, storeCartFrom } from './cartInStore';
import { getMainFulfillmentGroup } from './fulfillmentGroups';
import { findLastSentFulfillment } from './lastSentFulfillment';
import { sendAndStoreFulfillment } from './sendAndStoreFulfillment';

/**
 * Stores the member's basket after a failed payment. The service may have closed it for the order, and opened another one,
 * which has no delivery yet. Undefined for guests, and for carts beside the basket.
 */
export async function reloadUnpaidBasket(cartId: string): Promise<BroadleafCart | undefined> {
  const previousCart = getCurrentCart();
  if (previousCart?.id !== cartId || !isSignedIn()) return undefined;
  const delivery = findLastSentFulfillment(previousCart);
  const cart = await findAndStoreMemberCart(cartId);
  return cart && cart.id !== cartId && delivery ? sendAndStoreFulfillment(delivery, cart) : cart;
}

/**
 * Reloads a cart, and takes it back from a payment that the shopper has left. This ends the payment, which the bank's app may
 * still be asking about: call it only when the shopper wants to pay again.
 */
export async function reloadAndReopenCart(cartId: string): Promise<BroadleafCart> {
  const cart = await callAndStore.getCart(cartId);
  const order = isTaken(cart) ? await ordersAwaitingOutcome.findByCart(cartId) : undefined;
  const referenceID = getMainFulfillmentGroup(cart)?.referenceNumber;
  if (order?.told !== 'notOrdered' || !referenceID) return cart;
  const start = CheckoutRepository.startWithDefaultAddress({ cartId, referenceID });
  const reopenedCart = await storeCartFrom(start).catch(() => cart);
  // Once the payment has ended, only the new cart can be paid.
  return isClosed(reopenedCart) ? ((await reloadUnpaidBasket(cartId)) ?? reopenedCart) : reopenedCart;
}
