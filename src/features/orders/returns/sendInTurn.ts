import { type ChangeFailure, classifyFailure } from '@/api/classifyFailure';
import { isOffline } from '@/api/isOffline';
import type { ChosenLine } from './returnSelection';

/** Result for each line of a request. */
export interface ReturnOutcome {
  done: ChosenLine[];
  /** Lines that the shop refused. They stay as they are. */
  refused: ChosenLine[];
  /** Lines of which nobody knows yet what became of them: the order may show it later. */
  unknown: ChosenLine[];
}

/** Words of a service's own, such as "NOT_CANCELLABLE" or "REQUEST_REJECTED". */
const REFUSAL = /^not[ _](\w+able|allowed|possible|eligible)|refus|reject|declin|denied|fail|invalid/i;

/** Sends a change to an order. */
export async function sendChange(send: () => Promise<unknown>): Promise<'done' | ChangeFailure> {
  // Nothing leaves the phone then, so there is no answer to wait for.
  if (isOffline()) return 'temporary';
  try {
    // The change is accepted, even if the response is empty. The order may show it later.
    const { status } = Object(await send());
    return REFUSAL.test(status) ? 'refused' : 'done';
  } catch (error) {
    return classifyFailure(error);
  }
}

/** Sends requests one by one. A failed one neither undoes earlier ones nor stops later ones. */
export async function sendInTurn(
  batches: readonly ChosenLine[][],
  send: (lines: ChosenLine[]) => Promise<unknown>,
): Promise<ReturnOutcome> {
  const outcome: ReturnOutcome = { done: [], refused: [], unknown: [] };
  for (const lines of batches) {
    const result = await sendChange(() => send(lines));
    const isRefused = result === 'refused' || result === 'temporary';
    outcome[isRefused ? 'refused' : result === 'done' ? result : 'unknown'].push(...lines);
  }
  return outcome;
}
