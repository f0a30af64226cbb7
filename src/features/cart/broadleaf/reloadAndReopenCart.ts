import { isClosed } from '../currentCart';
import { ordersAwaitingOutcome } from '../services/ordersAwaitingOutcome';
import type { BroadleafCart } from './BroadleafCart';
import { CheckoutRepository } from './CheckoutRepository';
import { callAndStore } from './callAndStore';
import { storeCartFrom } from './cartInStore';
import { getMainFulfillmentGroup } from './fulfillmentGroups';

/**
 * Reloads a cart, and takes it back if it was closed for a payment that the shopper has left. This ends the payment, which the
 * bank's app may still be asking about: call it only when the shopper wants to pay again.
 */
export async function reloadAndReopenCart(cartId: string): Promise<BroadleafCart> {
  const cart = await callAndStore.getCart(cartId);
  const order = isClosed(cart) ? await ordersAwaitingOutcome.findByCart(cartId) : undefined;
  const referenceID = getMainFulfillmentGroup(cart)?.referenceNumber;
  if (order?.told !== 'notOrdered' || !referenceID) return cart;
  const start = CheckoutRepository.startWithDefaultAddress({ cartId, referenceID });
  return storeCartFrom(start).catch(() => cart);
}
