import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { copyWith, readModel } from '@/models/model';
import { isHybris } from '@/root';
import { InventoryType } from '@/utils/constants/catalogue';
import { Consignment, type ConsignmentItem } from '../models/Consignment';
import { lineStatus } from '../models/lineStatus';
import type { Order } from '../models/Order';
import { isDeliveryOver } from '../models/orderState';
import { findUnpackedLines, isLineOf, takePieces } from '../models/shipmentsOfOrder';
import { hasArrived, STATE_OF_STATUS } from '../models/statusGroups';
import { pieceState } from './pieceState';

export type ReturnMode = 'cancel' | 'return';

/** A line of an order that can be cancelled or returned now, or a bundle, of which all goes that is left. */
export interface OpenLine {
  key: string;
  entry: CartLine;
  maxQuantity: number;
  /** Code of their parcel, if the back end asks for it. */
  parcel: string;
  item: ConsignmentItem;
}

/** Hybris takes requests by line, Broadleaf by the contents of each parcel. */
const isRequestedByLine = ({ source }: Order): boolean => isHybris || source === 'hybris';

/** Lines outside a parcel carry their own possible actions. */
const createUnpackedParcel = (articles: CartLine[]): Consignment =>
  readModel(Consignment, {
    entries: articles.map(({ entryNumber, quantity, status }) => ({
      entryNumber,
      quantity,
      openQuantity: quantity,
      status: { code: status },
    })),
  });

const isAllowed = (status: string | undefined, mode: ReturnMode): boolean =>
  status === (mode === 'cancel' ? lineStatus.CancelEligible : lineStatus.ReturnEligible);

/** The lines of an order, parcel by parcel. */
export function piecesOf(order: Order) {
  const articles = order.entries.flatMap((line) => flattenEntries([line]).map((entry) => ({ line, entry })));
  return [...order.consignments, createUnpackedParcel(findUnpackedLines(order))].flatMap((parcel) =>
    parcel.entries.flatMap((item) => {
      const article = articles.find(({ entry }) => isLineOf(item)(entry));
      return article ? [{ ...article, item, parcel, ...pieceState(item, parcel) }] : [];
    }),
  );
}

/**
 * The pieces that a status can be true of. Hybris may give a line one status for all of its parcels, though only what has
 * arrived can be returned, and only what hasn't left can be cancelled.
 */
function findPossiblePieces(order: Order, mode: ReturnMode) {
  const pieces = piecesOf(order);
  if (!isRequestedByLine(order)) return pieces;
  const isPossible = ({ parcel }: (typeof pieces)[number]): boolean =>
    mode === 'return'
      ? hasArrived(parcel) || parcel.state === 'returning'
      : parcel.state !== 'shipped' && !isDeliveryOver(parcel.state);
  return pieces.filter(
    (piece) => isPossible(piece) || !pieces.some((other) => other.line === piece.line && isPossible(other)),
  );
}

/**
 * Lines that can be cancelled or returned. Buttons, rows and requests all use this test, so nothing else can be
 * ticked or sent.
 */
export const findOpenPieces = (order: Order, mode: ReturnMode): OpenLine[] =>
  findPossiblePieces(order, mode).flatMap(({ entry, item, parcel, code, openQuantity }) => {
    const isPhysical = entry.internalAttributes.inventoryType !== InventoryType.VIRTUAL;
    const { entryNumber } = entry;
    const key = isRequestedByLine(order) ? (entryNumber < 0 ? '' : `${entryNumber}`) : item.id;
    // The catalogue may have lost the article: there would be nothing beside its tick box.
    if (!entry.product && !entry.productName) return [];
    // A request that doesn't name the line could be carried out for another one.
    if (key === '' || !isPhysical || openQuantity <= 0 || !isAllowed(code, mode)) return [];
    const openEntry = copyWith(entry, { status: code });
    return [{ key, entry: openEntry, maxQuantity: openQuantity, parcel: parcel.code, item }];
  });

/** Broadleaf's lines have no numbers, and may come in another order each time. */
export const lineIdOf = ({ cartItemID, entryNumber }: Pick<CartLine, 'cartItemID' | 'entryNumber'>): string =>
  cartItemID || String(entryNumber);

/** Number of pieces by line that are neither cancelled nor returned. */
export function piecesLeftByLine(order: Order): Map<string, number> {
  const pieces = new Map<string, number>();
  for (const { entry, item, code = '', openQuantity } of piecesOf(order)) {
    const isOpen = code === lineStatus.CancelEligible || code === lineStatus.ReturnEligible;
    const piecesLeft = isOpen ? openQuantity : STATE_OF_STATUS[code] ? 0 : item.quantity;
    pieces.set(lineIdOf(entry), (pieces.get(lineIdOf(entry)) ?? 0) + piecesLeft);
  }
  return pieces;
}

/** Merges the pieces of a line from all parcels. A bundle is open only if all that is left of it is. */
function mergePiecesByLine(pieces: OpenLine[], order: Order): OpenLine[] {
  // The shop may have cancelled a part that had sold out.
  const remainingPieces = piecesLeftByLine(order);
  return order.entries.flatMap((entry) => {
    // The other pieces of such a line may be open.
    if (entry.status === lineStatus.CancelInProgress || entry.status === lineStatus.ReturnInProgress)
      return [];
    const piecesOfLine = (line: CartLine) =>
      pieces.filter((one) => one.entry.entryNumber === line.entryNumber);
    const countOpenPieces = (line: CartLine) =>
      piecesOfLine(line).reduce((sum, { maxQuantity }) => sum + maxQuantity, 0);
    const [first] = flattenEntries([entry]).flatMap(piecesOfLine);
    if (!first) return [];
    if (!entry.hasEntries) return [{ ...first, maxQuantity: countOpenPieces(entry) }];
    const hasClosedPieces = (part: CartLine) => countOpenPieces(part) !== remainingPieces.get(lineIdOf(part));
    if (entry.entries.some(hasClosedPieces)) return [];
    const entries = entry.entries
      .map((part) => takePieces(part, countOpenPieces(part)))
      .filter(({ quantity }) => quantity > 0);
    const key = `bundle${first.entry.entryNumber}`;
    return [{ ...first, key, entry: copyWith(entry, { entries }), maxQuantity: 1 }];
  });
}

export function findOpenLines(order: Order, mode: ReturnMode): OpenLine[] {
  const pieces = findOpenPieces(order, mode);
  return isRequestedByLine(order) ? mergePiecesByLine(pieces, order) : pieces;
}
