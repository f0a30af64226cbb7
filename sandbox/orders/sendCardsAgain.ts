import { Refusal } from '../Refusal';
import type { World } from '../world';
import type { Order } from './Order';
import { step } from './step';

/** Sends the gift cards of a line once more. Only those whose e-mail has come back need it. */
export function sendCardsAgain(world: World, order: Order, entry: number): void {
  const parcel = order.parcels.find(
    ({ isMailLost, items }) => isMailLost && items.some((item) => item.entry === entry),
  );
  if (!parcel) throw new Refusal('wrong step');
  parcel.isMailLost = false;
  step(world, order, parcel, 'delivered');
}
