import { cartOfOrder } from '../../sandbox/orders/cartOfOrder';
import type { Order } from '../../sandbox/orders/Order';
import { orderedCart } from '../../sandbox/services/broadleaf/orders/placeAnswer';
import { sandbox } from './sandbox';

/** The response to placing this order, which is its cart. */
export function placementResponse(order: Order, _json: object): object {
  const world = sandbox.shared;
  const place = { world, language: 'en' as const, url: 'http://localhost' };
  return orderedCart(place, cartOfOrder(world, order), order);
}
