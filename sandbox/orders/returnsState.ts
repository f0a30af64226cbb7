import { rounder } from '../catalogue/countries';
import { pricedFor } from '../payment/tenders';
import type { World } from '../world';
import { returnablePieces } from './cancelAndReturn';
import { cartOfOrder } from './cartOfOrder';
import type { Order, Parcel, Pieces, Return } from './Order';
import { goodsWorth, isArrived, isGone, lastStep } from './worth';

/** Possible or finished actions for pieces, in the codes of both back ends. */
type PieceCode = 'C' | 'CE' | 'R' | 'RI' | 'RE';

export interface PieceState {
  code?: PieceCode;
  /** Number of pieces for which the shopper may ask. */
  open: number;
}

const inParcel = ({ items }: Parcel, entry: number): number =>
  items.reduce((sum, item) => sum + (item.entry === entry ? item.quantity : 0), 0);

const nowOf = ({ steps }: Return) => steps[steps.length - 1].name;

/** Cash can't be given back in cash. */
export const isRefundedToWallet = ({ payments }: Order, { refundTo }: Return): boolean =>
  refundTo === 'wallet' || payments.some(({ kind }) => kind === 'cash');

/** State of a line's pieces in one parcel. If they came in several, the first parcels count as returned first. */
export function pieceState(order: Order, parcel: Parcel, entry: number): PieceState {
  const quantity = inParcel(parcel, entry);
  if (isGone(parcel)) return { code: 'C', open: 0 };
  // Sent e-mails can't be recalled.
  if (parcel.by === 'virtual' && isArrived(parcel)) return { open: 0 };
  if (['placed', 'packed'].includes(lastStep(parcel))) return { code: 'CE', open: quantity };
  if (!isArrived(parcel)) return { open: 0 };
  const arrivedParcels = order.parcels.filter((one) => isArrived(one) && inParcel(one, entry) > 0);
  const later = arrivedParcels.slice(arrivedParcels.indexOf(parcel) + 1);
  const inLater = later.reduce((sum, one) => sum + inParcel(one, entry), 0);
  const open = Math.min(quantity, Math.max(0, returnablePieces(order, entry) - inLater));
  if (open > 0) return { code: 'RE', open };
  const steps = order.returns.filter(({ items }) => items.some((item) => item.entry === entry)).map(nowOf);
  if (steps.some((step) => step === 'return asked' || step === 'return collected'))
    return { code: 'RI', open: 0 };
  return { code: steps.includes('refunded') ? 'R' : undefined, open: 0 };
}

/** Refund for returned pieces. */
export function refundFor(order: Order, items: Pieces[]): number {
  const back = { items, steps: [{ name: 'refunded', at: 0 }] } as unknown as Return;
  return rounder(order.country)(
    goodsWorth(order) - goodsWorth({ ...order, returns: [...order.returns, back] }),
  );
}

/** The part of returned pieces that a code had paid. It isn't refunded. */
export function returnedVouchers(world: World, order: Order, items: Pieces[]): number {
  if (order.codes.length === 0) return 0;
  const { lines } = pricedFor(world, cartOfOrder(world, order));
  const shareOf = ({ entry, quantity }: Pieces) => {
    const line = order.lines[entry];
    return ((lines[entry].total - line.paid) * quantity) / line.quantity;
  };
  return rounder(order.country)(items.reduce((sum, item) => sum + shareOf(item), 0));
}
