import type { CartLine } from '@/features/cart/models/CartLine';
import { articlesOf } from '@/features/cart/models/entrySections';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { InventoryType } from '@/utils/AppConstants';
import { CancelReturnUtils } from '../models/CancelReturnUtils';
import { Consignment, type ConsignmentItem } from '../models/Consignment';
import type { Order } from '../models/Order';
import { isNamedBy, shipmentsOfOrder, unpackedOf } from '../models/shipmentsOfOrder';
import { partCancelled } from '../models/statusGroups';
import { pieceState } from './pieceState';

export type ReturnMode = 'cancel' | 'return';

/** A line of an order, or several that one offer joins, which can be cancelled or returned now. */
export interface OpenLine {
  key: string;
  entry: CartLine;
  /** Highest number of pieces for a request. */
  most: number;
  /** The parcel that they are in, where the back end wants to know. */
  parcel: string;
  item: ConsignmentItem;
  /** A bundle goes as a whole: its lines, with their pieces. */
  parts: { entryNumber: number; quantity: number }[];
}

/** Hybris takes requests by line, Broadleaf by the contents of each parcel. */
const isAskedByLine = ({ orderSourceType }: Order): boolean => isHybris || orderSourceType === 'hybris';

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

/**
 * Lines that can be cancelled or returned. Buttons, rows and requests all use this test, so nothing else can be
 * ticked or sent.
 */
function openPieces(order: Order, mode: ReturnMode): OpenLine[] {
  const articles = articlesOf(order.entries);
  return [...order.consignments, unpacked(unpackedOf(order))].flatMap((parcel) =>
    parcel.entries.flatMap((item) => {
      const entry = articles.find(isNamedBy(item));
      const { code, open } = pieceState(item, parcel);
      const isOpen = open > 0 && CancelReturnUtils.isCancellationReturnAllowedFor(code, mode);
      if (!entry || !isOpen || entry.internalAttributes.inventoryType === InventoryType.VIRTUAL) return [];
      const key = isAskedByLine(order) ? `${entry.entryNumber}` : (item.id ?? '');
      return [{ key, entry, most: open, parcel: parcel.code, item, parts: [] }];
    }),
  );
}

/**
 * Number of pieces by line number that can still be returned, or that aren't cancelled. What has been sent can't be
 * cancelled any more either, but it is still there.
 */
export function piecesLeft(order: Order, mode: ReturnMode): Map<number, number> {
  const pieces = new Map<number, number>();
  const count = ({ entryNumber }: CartLine, quantity: number) =>
    pieces.set(entryNumber, (pieces.get(entryNumber) ?? 0) + quantity);
  if (mode === 'return') {
    for (const { entry, most } of openPieces(order, mode)) count(entry, most);
    return pieces;
  }
  const { live } = partCancelled(shipmentsOfOrder(order));
  for (const entry of live.flatMap(({ entries }) => entries)) {
    if (entry.status !== CancelReturnUtils.EntryCancelReturnStatus.CancelInProgress)
      count(entry, entry.quantity);
  }
  return pieces;
}

/** A line is one, wherever its pieces are; a bundle is open once all of it is. */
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
