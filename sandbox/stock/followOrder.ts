import type { Follower } from '../orders/Follower';
import type { Order, Pieces } from '../orders/Order';
import { isGone } from '../orders/worth';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { sell, stockOf } from './stock';

const putBack = (world: World, { lines }: Order, items: Pieces[]): void => {
  for (const { entry, quantity } of items) sell(world, lines[entry].sku, -quantity);
};

/** Pieces are gone with the order, and there again when they come back. */
export const stockFollower: Follower = {
  check: {
    placed(world, { lines }) {
      const wanted = new Map<string, number>();
      for (const { sku, quantity } of lines) wanted.set(sku, (wanted.get(sku) ?? 0) + quantity);
      for (const [sku, quantity] of wanted)
        if (stockOf(world, sku) < quantity) throw new Refusal('out of stock', sku);
    },
  },
  placed(world, { lines }) {
    for (const { sku, quantity } of lines) sell(world, sku, quantity);
  },
  moved(world, order, parcel) {
    if (isGone(parcel)) putBack(world, order, parcel.items);
  },
  returned(world, order, { items }, name) {
    if (name === 'return collected') putBack(world, order, items);
  },
};
