import { Refusal } from '../Refusal';
import type { World } from '../world';
import type { Order } from './Order';
import { step } from './step';

/** Sends a line's gift cards again, if their e-mail could not be delivered. */
export function sendCardsAgain(world: World, order: Order, entry: number): void {
  const parcel = order.parcels.find(
    ({ isMailLost, items }) => isMailLost && items.some((item) => item.entry === entry),
  );
  if (!parcel) throw new Refusal('wrong step');
  parcel.isMailLost = false;
  step(world, order, parcel, 'delivered');
}
