import { pause } from '@/platform/pause';
import type { Order } from '../models/Order';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { piecesLeft } from './openLines';
import type { ReturnRequest } from './ReturnServiceTypes';
import type { ChosenLine } from './returnSelection';
import type { ReturnOutcome } from './sendInTurn';

/** Milliseconds before each check: a back end may accept a request and carry it out later. */
const WAITS = [0, 1500, 4000];

/** Polls until the request is done. Returns undefined if every check failed. */
export async function pollUntil<Answer>(
  ask: () => Promise<Answer>,
  isDone: (answer: Answer) => boolean,
  tries = WAITS.length,
): Promise<Answer | undefined> {
  let answer: Answer | undefined;
  for (const wait of WAITS.slice(0, tries)) {
    await pause(wait);
    answer = await ask().catch(() => answer);
    if (answer !== undefined && isDone(answer)) break;
  }
  return answer;
}

const piecesOf = ({ entry, quantity, parts }: ChosenLine) =>
  parts.length > 0 ? parts : [{ entryNumber: entry.entryNumber, quantity }];

/** Chosen lines whose pieces are gone from the order. */
function closedLines(lines: readonly ChosenLine[], before: Map<number, number>, now: Map<number, number>) {
  const gone = new Map([...before].map(([entry, count]) => [entry, count - (now.get(entry) ?? 0)]));
  return lines.filter((line) => {
    const pieces = piecesOf(line);
    if (pieces.some(({ entryNumber, quantity }) => (gone.get(entryNumber) ?? 0) < quantity)) return false;
    for (const { entryNumber, quantity } of pieces) gone.set(entryNumber, gone.get(entryNumber)! - quantity);
    return true;
  });
}

/** After a lost or empty answer, reads from the order itself what has become of each line. */
export async function settled(
  outcome: ReturnOutcome,
  { orderId, source, isReturn }: ReturnRequest,
  before: Order,
): Promise<ReturnOutcome> {
  const { done, refused, unknown, isAtWork } = outcome;
  if (unknown.length === 0) return outcome;
  const mode = isReturn ? 'return' : 'cancel';
  const wanted = [...done, ...unknown];
  const closed = await pollUntil(
    async () => {
      const order = readOrder(await OrderService.getOrderDetails(orderId, source));
      return closedLines(wanted, piecesLeft(before, mode), piecesLeft(order, mode));
    },
    ({ length }) => length === wanted.length,
  );
  if (!closed) return outcome;
  const left = unknown.filter((line) => !closed.includes(line));
  return {
    done: wanted.filter((line) => !left.includes(line)),
    refused: isAtWork ? refused : [...refused, ...left],
    unknown: isAtWork ? left : [],
    isAtWork,
  };
}
