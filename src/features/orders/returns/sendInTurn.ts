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
    // A service that doesn't refuse has taken the change, even if its response is empty. The order may show it later.
    return readChangeOutcome(await send()) === 'refused' ? 'refused' : 'done';
  } catch (error) {
    const failure = classifyFailure(error);
    if (failure === 'unanswered') return 'open';
    return failure === 'faulted' ? failure : 'refused';
  }
}

/** Sends requests one by one. A failed one neither undoes earlier ones nor stops later ones. */
export async function sendInTurn(
  batches: readonly ChosenLine[][],
  send: (lines: ChosenLine[]) => Promise<unknown>,
): Promise<ReturnOutcome> {
  const outcome: ReturnOutcome = { done: [], refused: [], unknown: [], mayStillRun: false };
  for (const lines of batches) {
    const result = await sendChange(() => send(lines));
    outcome[result === 'done' || result === 'refused' ? result : 'unknown'].push(...lines);
    outcome.mayStillRun ||= result === 'open';
  }
  return outcome;
}
