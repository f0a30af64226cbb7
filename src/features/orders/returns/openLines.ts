import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { copyWith, readModel } from '@/models/model';
import { isHybris } from '@/root';
import { InventoryType } from '@/utils/constants/catalogue';
import { CancelReturnUtils } from '../models/CancelReturnUtils';
import { Consignment, type ConsignmentItem } from '../models/Consignment';
import type { Order } from '../models/Order';
import { isNamedBy, unpackedOf } from '../models/shipmentsOfOrder';
import { pieceState } from './pieceState';

export type ReturnMode = 'cancel' | 'return';

/** A line of an order, or several that one offer joins, which can be cancelled or returned now. */
export interface OpenLine {
  key: string;
  entry: CartLine;
  /** Highest number of pieces for a request. */
  most: number;
  /** Code of their parcel, if the back end asks for it. */
  parcel: string;
  item: ConsignmentItem;
  /** Lines of a bundle, which is only cancelled or returned as a whole. */
  parts: { entryNumber: number; quantity: number }[];
}

/** Hybris takes requests by line, Broadleaf by the contents of each parcel. */
const isAskedByLine = ({ source }: Order): boolean => isHybris || source === 'hybris';

/** Lines outside a parcel carry their own possible actions. */
const unpacked = (articles: CartLine[]): Consignment =>
  readModel(Consignment, {
    entries: articles.map(({ entryNumber, quantity, status }) => ({
      entryNumber,
      quantity,
      openQuantity: quantity,
      status: { code: status },
    })),
  });

const isAllowed = CancelReturnUtils.isCancellationReturnAllowedFor;

/** The lines of an order, parcel by parcel. */
function piecesOf(order: Order) {
  const articles = articlesOf(order.entries);
  return [...order.consignments, unpacked(unpackedOf(order))].flatMap((parcel) =>
    parcel.entries.flatMap((item) => {
      const entry = articles.find(isNamedBy(item));
      return entry ? [{ entry, item, parcel: parcel.code, ...pieceState(item, parcel) }] : [];
    }),
  );
}

/**
 * Lines that can be cancelled or returned. Buttons, rows and requests all use this test, so nothing else can be
 * ticked or sent.
 */
const openPieces = (order: Order, mode: ReturnMode): OpenLine[] =>
  piecesOf(order).flatMap(({ entry, item, parcel, code, open }) => {
    const isSent = entry.internalAttributes.inventoryType !== InventoryType.VIRTUAL;
    const key = isAskedByLine(order) ? `${entry.entryNumber}` : (item.id ?? '');
    const isOpen = isSent && open > 0 && isAllowed(code, mode);
    return isOpen
      ? [{ key, entry: copyWith(entry, { status: code }), most: open, parcel, item, parts: [] }]
      : [];
  });

const { Cancelled, CancelInProgress } = CancelReturnUtils.EntryCancelReturnStatus;

/**
 * Number of pieces by line number that can still be returned, or that aren't cancelled. Sent pieces count as not
 * cancelled.
 */
export function piecesLeft(order: Order, mode: ReturnMode): Map<number, number> {
  const pieces = new Map<number, number>();
  for (const { entry, item, code, open } of piecesOf(order)) {
    const isGone = mode === 'return' || code === Cancelled || code === CancelInProgress;
    const left = isAllowed(code, mode) ? open : isGone ? 0 : item.quantity;
    pieces.set(entry.entryNumber, (pieces.get(entry.entryNumber) ?? 0) + left);
  }
  return pieces;
}

/** Merges the pieces of a line from all parcels. A bundle is open only if all of it is. */
function joined(pieces: OpenLine[], { entries }: Order): OpenLine[] {
  return entries.flatMap((entry) => {
    const own = (numbers: CartLine) => pieces.filter((one) => one.entry.entryNumber === numbers.entryNumber);
    const openOf = (line: CartLine) => own(line).reduce((sum, { most }) => sum + most, 0);
    if (!entry.hasEntries) {
      const [first] = own(entry);
      return first ? [{ ...first, most: openOf(entry) }] : [];
    }
    const isWhole = entry.entries.every((part) => openOf(part) === part.quantity);
    const parts = entry.entries.map(({ entryNumber, quantity }) => ({ entryNumber, quantity }));
    const [first] = own(entry.entries[0]);
    return isWhole && first
      ? [{ ...first, key: `bundle${parts[0].entryNumber}`, entry, most: 1, parts }]
      : [];
  });
}

export function openLines(order: Order, mode: ReturnMode): OpenLine[] {
  const pieces = openPieces(order, mode);
  return isAskedByLine(order) ? joined(pieces, order) : pieces;
}
