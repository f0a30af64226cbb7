import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { isOffline } from '@/api/isOffline';
import { flagOf } from '@/utils/flagOf';
import type { ChosenLine } from './returnSelection';

/** Result for each line of a request. */
export interface ReturnOutcome {
  done: ChosenLine[];
  /** Lines that the shop refused. They stay as they are. */
  refused: ChosenLine[];
  /** Lines without an answer. */
  unknown: ChosenLine[];
  /** No answer came at all to one of the requests: the back end may still carry it out. */
  mayStillRun: boolean;
}

/** The back end refused the request, or it was never sent. */
export class Refused extends Error {}

/**
 * True and "SUCCESS" mean success, any other value a refusal. A successful answer may lack that value, but is never
 * empty.
 */
export function checkSuccess(answer?: { success?: boolean; status?: unknown } | null): void {
  const result = answer?.success ?? answer?.status ?? (Object.keys(answer ?? {}).length > 0 || undefined);
  if (result === undefined) throw new Error('The answer does not say what became of the request');
  if (!flagOf(result) && result !== 'SUCCESS') throw new Refused();
}

/**
 * Meaning of a failure: refused, answered without a clear refusal, or not answered, so that the request may still
 * succeed.
 */
export function classifyFailure(error: unknown): 'refused' | 'unclear' | 'unanswered' {
  if (error instanceof Refused) return 'refused';
  if (!(error instanceof ApiClientError)) return 'unclear';
  // Answers that could not be read have a status, too.
  const statusCode = error.apiError?.status || (error.details.statusCode ?? 0);
  if (statusCode === 0 || statusCode > HttpStatusCode.InternalServerError) return 'unanswered';
  const isRefused =
    statusCode >= HttpStatusCode.BadRequest && statusCode < HttpStatusCode.InternalServerError;
  return isRefused ? 'refused' : 'unclear';
}

/** Sends requests one by one. A failed one neither undoes earlier ones nor stops later ones. */
export async function sendInTurn(
  batches: readonly ChosenLine[][],
  send: (lines: ChosenLine[]) => Promise<void>,
): Promise<ReturnOutcome> {
  const outcome: ReturnOutcome = { done: [], refused: [], unknown: [], mayStillRun: false };
  for (const lines of batches) {
    try {
      // Nothing leaves the phone then, so there is no answer to wait for.
      if (isOffline()) throw new Refused();
      await send(lines);
      outcome.done.push(...lines);
    } catch (error) {
      const failure = classifyFailure(error);
      outcome[failure === 'refused' ? 'refused' : 'unknown'].push(...lines);
      outcome.mayStillRun ||= failure === 'unanswered';
    }
  }
  return outcome;
}
