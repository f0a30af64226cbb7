/*
 * Keeps the stock in step with orders. check refuses an order when too few pieces are left. A
 * placed order sells its lines, and parcels that are gone or returns that are collected sell the
 * same pieces with a negative quantity. These three go through move, which looks up the parcel of
 * each line to learn whether a regional warehouse must be counted as well.
 */
import { regions } from '../catalogue/places';
import type { Follower } from '../orders/Follower';
import type { Order, Parcel, Pieces } from '../orders/Order';
import { isGone } from '../orders/worth';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { sell, stockOf, warehousesOf } from './stock';

/** The furniture fleet brings everything from the warehouse of the region. */
const warehouseFor = ({ by, to }: Parcel): string | undefined =>
  by === 'fleet' && 'address' in to
    ? regions.find(({ code }) => code === to.address.region)?.warehouse
    : undefined;

/** Moves stock. Numbers below 0 return it. */
function move(world: World, { lines, parcels }: Order, items: Pieces[], sign: 1 | -1): void {
  for (const { entry, quantity } of items) {
    // entry is the position of a line in the order. A line that is in no parcel changes the count
    // of its sku, but of no warehouse.
    const parcel = parcels.find((one) => one.items.some((item) => item.entry === entry));
    sell(world, lines[entry].sku, sign * quantity, parcel && warehouseFor(parcel));
  }
}

function check(world: World, { lines, parcels }: Order): void {
  // Adds up the lines of a sku first: two lines of 2 and 3 pieces need 5 in stock, not 3.
  const orderedQuantities = new Map<string, number>();
  for (const { sku, quantity } of lines)
    orderedQuantities.set(sku, (orderedQuantities.get(sku) ?? 0) + quantity);
  for (const [sku, quantity] of orderedQuantities)
    if (stockOf(world, sku) < quantity) throw new Refusal('out of stock', sku);
  for (const parcel of parcels) {
    const warehouse = warehouseFor(parcel);
    // Without a warehouse the list is empty, so the body can rely on one. A warehouse that has no
    // count for the sku falls back to the overall stock.
    for (const { entry, quantity } of warehouse ? parcel.items : []) {
      const { sku } = lines[entry];
      if ((warehousesOf(world, sku)[warehouse!] ?? stockOf(world, sku)) < quantity)
        throw new Refusal('out of stock', sku);
    }
  }
}

/** Takes ordered pieces from stock, and puts cancelled and returned ones back. */
export const stockFollower: Follower = {
  check: { placed: check },
  placed: (world, order) => move(world, order, order.lines, 1),
  moved(world, order, parcel) {
    if (isGone(parcel)) move(world, order, parcel.items, -1);
  },
  returned(world, order, { items }, name) {
    // Other steps of a return leave the stock alone, so its pieces are put back at collection.
    if (name === 'return collected') move(world, order, items, -1);
  },
};
