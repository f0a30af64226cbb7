import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import type { ChosenLine } from './returnSelection';

/** What became of each line that was asked for. */
export interface ReturnOutcome {
  done: ChosenLine[];
  /** The shop said no: they stay as they are. */
  refused: ChosenLine[];
  /** No answer came: nobody can say yet. */
  unknown: ChosenLine[];
}

/** An answer that says no in a form of its own. */
export class Refused extends Error {}

const isRefusal = (error: unknown): boolean => {
  if (error instanceof Refused) return true;
  const status = error instanceof ApiClientError ? (error.details.statusCode ?? 0) : 0;
  return status >= HttpStatusCode.BadRequest && status < HttpStatusCode.InternalServerError;
};

/** One request after the other. One that fails takes back none that went through, and holds up none that follows. */
export async function sendInTurn(
  batches: readonly ChosenLine[][],
  send: (lines: ChosenLine[]) => Promise<void>,
): Promise<ReturnOutcome> {
  const outcome: ReturnOutcome = { done: [], refused: [], unknown: [] };
  for (const lines of batches) {
    try {
      await send(lines);
      outcome.done.push(...lines);
    } catch (error) {
      outcome[isRefusal(error) ? 'refused' : 'unknown'].push(...lines);
    }
  }
  return outcome;
}
