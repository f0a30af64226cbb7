import { classifyFailure } from '@/api/classifyFailure';
import { isOffline } from '@/api/isOffline';
import { readChangeOutcome } from '@/api/readChangeOutcome';
import type { ChosenLine } from './returnSelection';

/** Result for each line of a request. */
export interface ReturnOutcome {
  done: ChosenLine[];
  /** Lines that the shop refused. They stay as they are. */
  refused: ChosenLine[];
  /** Lines whose response doesn't say what became of them. */
  unknown: ChosenLine[];
  /** The back end may still carry out one of the requests. */
  mayStillRun: boolean;
}

/**
 * Sends a change to an order. "open": the back end may still make it. "faulted": it has stopped, perhaps after the
 * change.
 */
export async function sendChange(
  send: () => Promise<unknown>,
): Promise<'done' | 'refused' | 'faulted' | 'open'> {
  // Nothing leaves the phone then, so there is no answer to wait for.
  if (isOffline()) return 'refused';
  try {
    const outcome = readChangeOutcome(await send());
    return outcome === 'unknown' ? 'open' : outcome;
  } catch (error) {
    const failure = classifyFailure(error);
    if (failure === 'unanswered') return 'open';
    return failure === 'faulted' ? failure : 'refused';
  }
}

/**
 * What a service answers unless it refuses: the request that it has taken, in a state of its own. The order may show it
 * only later.
 */
const isTaken = (response: unknown): boolean =>
  typeof response === 'object' &&
  Object.keys(response ?? {}).length > 0 &&
  readChangeOutcome(response) !== 'refused';

/** Sends requests one by one. A failed one neither undoes earlier ones nor stops later ones. */
export async function sendInTurn(
  batches: readonly ChosenLine[][],
  send: (lines: ChosenLine[]) => Promise<unknown>,
): Promise<ReturnOutcome> {
  const outcome: ReturnOutcome = { done: [], refused: [], unknown: [], mayStillRun: false };
  for (const lines of batches) {
    const result = await sendChange(async () => {
      const response = await send(lines);
      return isTaken(response) ? { success: true } : response;
    });
    outcome[result === 'done' || result === 'refused' ? result : 'unknown'].push(...lines);
    outcome.mayStillRun ||= result === 'open';
  }
  return outcome;
}
