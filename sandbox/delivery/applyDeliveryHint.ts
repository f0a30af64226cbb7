import type { Cart } from '../cart/Cart';
import { ordersOf } from '../orders/orders';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { chooseDelivery } from './chooseDelivery';

const wasCollected = (world: World, owner = ''): boolean =>
  ordersOf(world, owner)[0]?.parcels.some(({ by }) => by === 'pickUp') ?? false;

/** Applies the app's suggestion to deliver or to collect, if that is possible and the shopper hasn't chosen yet. */
export function applyDeliveryHint(world: World, cart: Cart, hint: string | undefined): void {
  if (!hint || cart.delivery) return;
  const isCollected = hint === 'cnc' || (hint === 'prev_order' && wasCollected(world, cart.owner));
  const mode = isCollected ? 'store' : 'home';
  if (mode === cart.mode) return;
  try {
    chooseDelivery(world, cart, { mode, area: cart.area, recipient: cart.recipient });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}
