import { find } from '../catalogue/catalogue';
import { findArea } from '../catalogue/places';
import type { Follower } from '../orders/Follower';
import type { Order } from '../orders/Order';
import { isGone } from '../orders/worth';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { reaches } from './reach';
import { findSlot, takeSlot } from './slots';

function check(world: World, { lines, parcels }: Order): void {
  for (const { to, slot, items } of parcels) {
    const area = 'address' in to ? findArea(to.address.area) : undefined;
    if (!area) continue;
    for (const { entry } of items) {
      const article = find(lines[entry].sku);
      if (article && !reaches(world, article, area)) throw new Refusal('not to that area', article.sku.sku);
    }
    if (slot && !findSlot(world, area, slot)) throw new Refusal('slot taken');
  }
}

/** Books a van for each parcel with a delivery time, and frees it when the parcel isn't delivered. */
export const deliveryFollower: Follower = {
  check: { placed: check },
  placed(world, { parcels }) {
    for (const { slot } of parcels) if (slot) takeSlot(world, slot);
  },
  moved(world, _order, parcel) {
    if (parcel.slot && isGone(parcel)) takeSlot(world, parcel.slot, -1);
  },
};
