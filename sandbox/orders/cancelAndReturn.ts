import { find } from '../catalogue/catalogue';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import type { Order, Parcel, Pieces, Return } from './Order';
import { step } from './step';
import { isArrived, keptPieces, lastStep } from './worth';

const DAY = 24 * 60 * 60 * 1000;
const DAYS_TO_RETURN = 14;

const isOpen = (parcel: Parcel): boolean => ['placed', 'packed'].includes(lastStep(parcel));

const piecesOf = (items: Pieces[], entry: number): number =>
  items.reduce((sum, item) => sum + (item.entry === entry ? item.quantity : 0), 0);

/** Refuses more pieces than are left. An entry that is named twice in one call counts twice. */
function checkPieces(order: Order, pieces: Pieces[], left: (entry: number) => number): void {
  for (const { entry, quantity } of pieces) {
    const line = order.lines[entry];
    if (!line) throw new Refusal('no such line');
    if (!Number.isInteger(quantity) || quantity < 1) throw new Refusal('wrong quantity', line.sku);
    if (piecesOf(pieces, entry) > left(entry)) throw new Refusal('too late', line.sku);
  }
}

/** Adds warranties and free gifts to the pieces, so that no more of them are left than of their article. */
function withExtras<Item extends Pieces>(
  { lines }: Order,
  items: Item[],
  left: (entry: number) => number,
): Item[] {
  const countStaying = (entry: number) => Math.max(0, left(entry) - piecesOf(items, entry));
  const extras = lines.flatMap(({ entry, parent }) => {
    const main = items.find((item) => item.entry === parent);
    const quantity = main ? countStaying(entry) - countStaying(main.entry) : 0;
    return main && quantity > 0 ? [{ ...main, entry, quantity }] : [];
  });
  return [...items, ...extras];
}

/** Moves pieces into a parcel of their own with the same steps, unless the parcel holds nothing else. */
export function splitOff(order: Order, parcel: Parcel, pieces: Pieces[]): Parcel {
  const rest = parcel.items
    .map(({ entry, quantity }) => ({ entry, quantity: quantity - piecesOf(pieces, entry) }))
    .filter(({ quantity }) => quantity > 0);
  if (rest.length === 0) return parcel;
  parcel.items = rest;
  const id = `${order.number}/${order.parcels.length + 1}`;
  const newParcel = { ...parcel, id, items: pieces, steps: [...parcel.steps] };
  order.parcels.push(newParcel);
  return newParcel;
}

/** Cancels pieces that have not been sent yet, from one parcel or from any: all that are asked for, or none. */
export function cancel(world: World, order: Order, pieces: Pieces[], parcels = order.parcels): void {
  const leftIn = (some: Parcel[]) => (entry: number) =>
    piecesOf(
      some.flatMap(({ items }) => items),
      entry,
    );
  const chosenParcels = parcels.filter(isOpen);
  checkPieces(order, pieces, leftIn(chosenParcels));
  // Warranties and gifts may be in another parcel.
  const openParcels = [...new Set([...chosenParcels, ...order.parcels.filter(isOpen)])];
  const all = withExtras(order, pieces, leftIn(openParcels));
  const quantitiesLeft = new Map(all.map(({ entry }) => [entry, piecesOf(all, entry)]));
  for (const parcel of openParcels) {
    const parcelPieces = parcel.items
      .map(({ entry, quantity }) => ({ entry, quantity: Math.min(quantity, quantitiesLeft.get(entry) ?? 0) }))
      .filter(({ quantity }) => quantity > 0);
    for (const { entry, quantity } of parcelPieces)
      quantitiesLeft.set(entry, quantitiesLeft.get(entry)! - quantity);
    if (parcelPieces.length > 0) step(world, order, splitOff(order, parcel, parcelPieces), 'cancelled');
  }
}

const arrivedAt = ({ parcels }: Order, entry: number): number =>
  Math.max(
    ...parcels
      .filter((parcel) => isArrived(parcel) && piecesOf(parcel.items, entry) > 0)
      .map(({ steps }) => steps[steps.length - 1].at),
  );

/** Pieces of a line that have arrived and aren't being returned. */
function heldPieces(order: Order, entry: number): number {
  const onTheirWay = order.returns.filter(({ steps }) =>
    ['return asked', 'return collected'].includes(steps[steps.length - 1].name),
  );
  return (
    keptPieces(order, entry) -
    piecesOf(
      onTheirWay.flatMap(({ items }) => items),
      entry,
    )
  );
}

/** Pieces of a line that the shopper could still give back. */
export function returnablePieces(order: Order, entry: number): number {
  const isLate = Date.now() - arrivedAt(order, entry) > DAYS_TO_RETURN * DAY;
  return isLate || !find(order.lines[entry].sku)?.product.delivery.returnable ? 0 : heldPieces(order, entry);
}

/** Returned goods with their warranties and free gifts. */
export const returnedWith = <Item extends Pieces>(order: Order, items: Item[]): Item[] =>
  withExtras(order, items, (entry) => heldPieces(order, entry));

/** Requests a return of all these pieces, or refuses it as a whole. */
export function askReturn(
  world: World,
  order: Order,
  items: Return['items'],
  refundTo: Return['refundTo'],
): Return {
  checkPieces(order, items, (entry) => returnablePieces(order, entry));
  const back: Return = {
    rma: `${order.number}${order.returns.length + 1}`,
    items: returnedWith(order, items),
    refundTo,
    steps: [],
  };
  order.returns.push(back);
  step(world, order, back, 'return asked');
  return back;
}
