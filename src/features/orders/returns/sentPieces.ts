import { copyWith } from '@/models/model';
import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { lineStatus } from '../models/lineStatus';
import type { Order } from '../models/Order';
import { findOpenPieces, type ReturnMode } from './openLines';
import { pieceState } from './pieceState';
import type { ChosenLine } from './returnSelection';

interface SentPiece {
  /** What the order said of the line before. */
  code: string;
  openQuantity: number;
  quantityLeft: number;
}

/** Pieces whose cancellation or return was accepted, by parcel and line. */
export type SentPieces = Partial<Record<string, SentPiece>>;

const keyOf = (parcel: string, { id, cartItemId, entryNumber }: Partial<ConsignmentItem>): string =>
  `${parcel}/${id || cartItemId || entryNumber}`;

export function findSentPieces(order: Order, mode: ReturnMode, lines: readonly ChosenLine[]): SentPieces {
  const quantities = new Map(
    lines.flatMap(({ key, quantity, parts }): [string, number][] =>
      parts.length > 0 ? parts.map((part) => [`${part.entryNumber}`, part.quantity]) : [[key, quantity]],
    ),
  );
  return Object.fromEntries(
    findOpenPieces(order, mode).flatMap(({ key, entry, item, parcel, maxQuantity: openQuantity }) => {
      const quantity = quantities.get(key) ?? 0;
      const quantityLeft = Math.max(0, openQuantity - quantity);
      quantities.set(key, quantity - (openQuantity - quantityLeft));
      return quantityLeft < openQuantity
        ? [[keyOf(parcel, item), { code: entry.status, openQuantity, quantityLeft }]]
        : [];
    }),
  );
}

const statusAfter = ({ code, quantityLeft }: SentPiece): string => {
  if (quantityLeft > 0) return code;
  return code === lineStatus.CancelEligible ? lineStatus.CancelInProgress : lineStatus.ReturnInProgress;
};

/**
 * The order with these pieces being cancelled or returned. A back end may accept a request and carry it out later: what
 * the order says of a line counts as soon as it differs from what it said before.
 */
export function showSentPieces(order: Order, sentPieces?: SentPieces): Order {
  if (!sentPieces) return order;
  const findPiece = (key: string, code: string | undefined, openQuantity: number): SentPiece | undefined => {
    const piece = sentPieces[key];
    return piece?.code === code && piece?.openQuantity === openQuantity ? piece : undefined;
  };
  const showInParcel = (parcel: Consignment) => (item: ConsignmentItem) => {
    const { code, openQuantity } = pieceState(item, parcel);
    const piece = findPiece(keyOf(parcel.code, item), code, openQuantity);
    return piece
      ? copyWith(item, { status: { code: statusAfter(piece) }, openQuantity: piece.quantityLeft })
      : item;
  };
  const showUnpacked = (line: Order['entries'][number]): Order['entries'][number] => {
    const piece = findPiece(keyOf('', { entryNumber: line.entryNumber }), line.status, line.quantity);
    return copyWith(line, {
      entries: line.entries.map(showUnpacked),
      ...(piece && { status: statusAfter(piece) }),
    });
  };
  return copyWith(order, {
    entries: order.entries.map(showUnpacked),
    consignments: order.consignments.map((parcel) =>
      copyWith(parcel, { entries: parcel.entries.map(showInParcel(parcel)) }),
    ),
  });
}
