import { pause } from '@/platform/pause';
import type { Order } from '../models/Order';
import { OrderService } from '../services/OrderService';
import { readOrder } from '../services/readOrder';
import { piecesLeft } from './openLines';
import type { ReturnWish } from './ReturnServiceTypes';
import type { ChosenLine } from './returnSelection';
import type { ReturnOutcome } from './sendInTurn';

/** Milliseconds before each check: a back end may accept a request and carry it out later. */
const LOOKS = [0, 1500, 4000];

/** Polls until the request is done. Returns undefined if every check failed. */
export async function lookUp<Seen>(
  look: () => Promise<Seen>,
  isDone: (seen: Seen) => boolean,
  looks = LOOKS.length,
): Promise<Seen | undefined> {
  let seen: Seen | undefined;
  for (const wait of LOOKS.slice(0, looks)) {
    await pause(wait);
    seen = await look().catch(() => seen);
    if (seen !== undefined && isDone(seen)) break;
  }
  return seen;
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
  { orderId, source, isReturn }: ReturnWish,
  before: Order,
): Promise<ReturnOutcome> {
  const { done, refused, unknown, isAtWork } = outcome;
  if (unknown.length === 0) return outcome;
  const mode = isReturn ? 'return' : 'cancel';
  const wanted = [...done, ...unknown];
  const closed = await lookUp(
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
