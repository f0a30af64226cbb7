import { isOffline } from '@/api/isOffline';
import { pollUntil } from '@/utils/pollUntil';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { lineIdOf, piecesLeftByLine } from './openLines';
import { ReturnService } from './ReturnService';
import type { ReturnRequest } from './ReturnServiceTypes';
import { readReturns } from './readReturns';
import { type ChosenLine, countPieces } from './returnSelection';
import type { ReturnOutcome } from './sendInTurn';
import { type SentPieces, showSentPieces } from './sentPieces';

/** Chosen lines whose pieces are gone from the order. */
function findClosedLines(lines: ChosenLine[], previous: Map<string, number>, current: Map<string, number>) {
  // An answer that leaves out a line says nothing of it.
  const counts = new Map(
    [...previous].map(([entry, count]) => [entry, count - (current.get(entry) ?? count)]),
  );
  return lines.filter((line) => {
    const pieces = countPieces(line, lineIdOf(line.entry));
    if (pieces.some(([id, quantity]) => (counts.get(id) ?? 0) < quantity)) return false;
    for (const [id, quantity] of pieces) counts.set(id, counts.get(id)! - quantity);
    return true;
  });
}

/**
 * After a lost or empty answer, reads from the order and its returns what has become of each line. A refused cancellation
 * may be about goods that the shop or another phone has cancelled before.
 */
export async function checkUnknownLines(
  outcome: ReturnOutcome,
  { order: orderBefore, isReturn }: ReturnRequest,
  sentPieces?: SentPieces,
): Promise<ReturnOutcome> {
  const { done, refused, unknown } = outcome;
  const unsettledLines = isReturn || isOffline() ? unknown : [...unknown, ...refused];
  if (unsettledLines.length === 0) return outcome;
  const sentLines = [...done, ...unsettledLines];
  const closedLines = await pollUntil(
    async () => {
      const [json, returns] = await Promise.all([
        OrderService.getOrderDetails(orderBefore.code, orderBefore.source),
        isReturn ? ReturnService.getReturns(orderBefore.code) : undefined,
      ]);
      const order = showSentPieces(readOrder(json), sentPieces, returns && readReturns(returns));
      return findClosedLines(sentLines, piecesLeftByLine(orderBefore), piecesLeftByLine(order));
    },
    ({ length }) => length === sentLines.length,
    unknown.length === 0 ? 2 : undefined,
  );
  const isOpen = (line: ChosenLine): boolean => !closedLines?.includes(line);
  return {
    done: [...done, ...unsettledLines.filter((line) => !isOpen(line))],
    refused: refused.filter(isOpen),
    unknown: unknown.filter(isOpen),
  };
}
