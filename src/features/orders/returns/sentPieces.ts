import { copyWith } from '@/models/model';
import type { Consignment, ConsignmentItem } from '../models/Consignment';
import { lineStatus } from '../models/lineStatus';
import type { Order } from '../models/Order';
import { findOpenPieces, type ReturnMode } from './openLines';
import { pieceState } from './pieceState';
import type { ChosenLine } from './returnSelection';

type PieceState = ReturnType<typeof pieceState>;

/** Lines of a parcel whose cancellation or return was accepted: what the order said of them, and will say. */
export type SentPieces = Partial<Record<string, { before: PieceState; after: PieceState }>>;

const keyOf = (parcel: string, { id, cartItemId, entryNumber }: Partial<ConsignmentItem>): string =>
  `${parcel}/${id || cartItemId || entryNumber}`;

export function findSentPieces(order: Order, mode: ReturnMode, lines: readonly ChosenLine[]): SentPieces {
  const quantities = new Map(
    lines.flatMap(({ key, quantity, parts }): [string, number][] =>
      parts.length > 0 ? parts.map((part) => [`${part.entryNumber}`, part.quantity]) : [[key, quantity]],
    ),
  );
  const codeOfAll = mode === 'cancel' ? lineStatus.CancelInProgress : lineStatus.ReturnInProgress;
  const sentPieces: SentPieces = {};
  for (const { key, entry, item, parcel, maxQuantity } of findOpenPieces(order, mode)) {
    const quantity = Math.min(maxQuantity, quantities.get(key) ?? 0);
    if (quantity === 0) continue;
    quantities.set(key, quantities.get(key)! - quantity);
    const openQuantity = maxQuantity - quantity;
    sentPieces[keyOf(parcel, item)] = {
      before: { code: entry.status, openQuantity: maxQuantity },
      after: { code: openQuantity > 0 ? entry.status : codeOfAll, openQuantity },
    };
  }
  return sentPieces;
}

/**
 * The order as it will be. A back end may accept a request and carry it out later: what the order says of a line counts
 * as soon as it differs from what it said before.
 */
export function showSentPieces(order: Order, sentPieces?: SentPieces): Order {
  if (!sentPieces) return order;
  const findState = (key: string, { code, openQuantity }: PieceState): PieceState | undefined => {
    const { before, after } = sentPieces[key] ?? {};
    return before?.code === code && before?.openQuantity === openQuantity ? after : undefined;
  };
  const showInParcel = (parcel: Consignment) => (item: ConsignmentItem) => {
    const state = findState(keyOf(parcel.code, item), pieceState(item, parcel));
    return state ? copyWith(item, { status: state, openQuantity: state.openQuantity }) : item;
  };
  const showUnpacked = (line: Order['entries'][number]): Order['entries'][number] => {
    const { entryNumber, status, quantity, entries } = line;
    const state = findState(keyOf('', { entryNumber }), { code: status, openQuantity: quantity });
    return copyWith(line, { entries: entries.map(showUnpacked), status: state?.code ?? status });
  };
  return copyWith(order, {
    entries: order.entries.map(showUnpacked),
    consignments: order.consignments.map((parcel) =>
      copyWith(parcel, { entries: parcel.entries.map(showInParcel(parcel)) }),
    ),
  });
}
