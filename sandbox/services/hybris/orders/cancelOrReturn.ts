import { cancel } from '../../../orders/cancelAndReturn';
import type { Order } from '../../../orders/Order';
import { checkReason } from '../../../orders/returnsReasons';
import { Refusal } from '../../../Refusal';
import type { World } from '../../../world';
import { type AskedPieces, takeReturn, wayOf } from '../../returnCalls';
import { codeOf } from '../wayCodes';

export interface Line {
  entryNumber?: number;
  qty?: number;
  reason?: string;
  note?: string | null;
  bundles?: { entryNumber: number; qty: number }[];
}

/** A bundle names its parts, and has neither number nor quantity of its own. */
export const piecesOf = (lines: Line[] = []): AskedPieces[] =>
  lines.flatMap(({ entryNumber, qty, reason = '', note, bundles = [] }) =>
    (bundles.length > 0 ? bundles : [{ entryNumber, qty }]).map((part) => ({
      entry: part.entryNumber ?? -1,
      quantity: part.qty ?? 0,
      reason,
      note: note ?? '',
    })),
  );

/** Refusals that fit into the answer. Nothing has changed then. */
const DECLINED = ['too late', 'wrong quantity', 'wrong step', 'not that way to pay'];

interface Body {
  returnCancelDataList?: Line[];
  /** Without it, the money goes back to where it came from, if that is possible. */
  refundMode?: string;
}

/** Cancels or returns pieces of an order, and answers in the form of this back end. */
export function cancelOrReturn(
  world: World,
  order: Order,
  isReturn: boolean,
  { returnCancelDataList, refundMode }: Body,
) {
  const pieces = piecesOf(returnCancelDataList);
  if (pieces.length === 0) throw new Refusal('no such line');
  try {
    if (isReturn) takeReturn(world, order, pieces, refundMode ?? codeOf(wayOf(world, order)), codeOf);
    else {
      for (const { reason, note } of pieces) checkReason('cancel', reason, note);
      cancel(world, order, pieces);
    }
    return { success: true };
  } catch (error) {
    if (error instanceof Refusal && DECLINED.includes(error.reason)) return { success: false };
    throw error;
  }
}
