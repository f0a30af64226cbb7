import { rounder } from '../catalogue/countries';
import type { Order, Parcel, ParcelStep, Pieces } from './Order';

const ARRIVED: ParcelStep[] = ['delivered', 'collected'];
const GONE: ParcelStep[] = ['cancelled', 'not delivered', 'not collected'];

export const lastStep = ({ steps }: Parcel): ParcelStep => steps[steps.length - 1].name;
export const isArrived = (parcel: Parcel): boolean => ARRIVED.includes(lastStep(parcel));
export const isGone = (parcel: Parcel): boolean => GONE.includes(lastStep(parcel));

const piecesIn = (all: { items: Pieces[] }[], entry: number): number =>
  all
    .flatMap(({ items }) => items)
    .reduce((sum, item) => sum + (item.entry === entry ? item.quantity : 0), 0);

const refundedReturns = ({ returns }: Order) =>
  returns.filter(({ steps }) => steps.some(({ name }) => name === 'refunded'));

/** Pieces of a line that the shopper has and keeps. */
export const keptPieces = (order: Order, entry: number): number =>
  piecesIn(order.parcels.filter(isArrived), entry) - piecesIn(refundedReturns(order), entry);

/** Price of some pieces of the lines. The parts of a line always add up to the whole. */
function worthOf({ lines, country }: Order, piecesOf: (entry: number) => number): number {
  const round = rounder(country);
  return round(
    lines.reduce((sum, { entry, paid, quantity }) => sum + round((paid * piecesOf(entry)) / quantity), 0),
  );
}

export const keptWorth = (order: Order): number => worthOf(order, (entry) => keptPieces(order, entry));

/** Goods that are still the shopper's or on their way. */
export const goodsWorth = (order: Order): number =>
  worthOf(
    order,
    (entry) =>
      order.lines[entry].quantity -
      piecesIn(order.parcels.filter(isGone), entry) -
      piecesIn(refundedReturns(order), entry),
  );

/** Present cost of the order. Delivery and cash fee are refunded only when everything is cancelled. */
export function orderWorth(order: Order): number {
  const { country, parcels, deliveryCharge, cashFee, donation = 0 } = order;
  if (parcels.every(isGone)) return donation;
  return rounder(country)(goodsWorth(order) + deliveryCharge + cashFee + donation);
}
