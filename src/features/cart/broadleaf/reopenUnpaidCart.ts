import { isClosed } from '../currentCart';
import { ordersAwaitingOutcome } from '../services/ordersAwaitingOutcome';
import type { BroadleafCart } from './BroadleafCart';
import { CheckoutRepository } from './CheckoutRepository';
import { storeCartFrom } from './cartInStore';
import { getMainFulfillmentGroup } from './fulfillmentGroups';

/**
 * Takes a cart back that was closed for a payment, if the shopper has left that; any other cart stays as it is. This ends the
 * payment, which the bank's app may still be asking about: call it only when the shopper wants to pay again.
 */
export async function reopenUnpaidCart(cart: BroadleafCart): Promise<BroadleafCart> {
  const order = isClosed(cart) ? await ordersAwaitingOutcome.findByCart(cart.id) : undefined;
  const referenceID = getMainFulfillmentGroup(cart)?.referenceNumber;
  if (order?.told !== 'notOrdered' || !referenceID) return cart;
  const start = CheckoutRepository.startWithDefaultAddress({ cartId: cart.id, referenceID });
  return storeCartFrom(start).catch(() => cart);
}
