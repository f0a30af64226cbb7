/*
 * Turns a failed order request into an outcome: the answer that came with the error is read first,
 * and the status code decides only when that answer tells nothing.
 */
import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { type OrderOutcome, outcomeOf } from '../orderOutcome';

interface Refusal {
  title?: string;
  errors?: { message?: string }[];
}

/** A refusal carries the same answer as a success. Without one, nobody knows whether the order stands. */
export function outcomeOfError(error: unknown): OrderOutcome {
  if (!(error instanceof ApiClientError)) return { kind: 'unknown' };
  const { statusCode = 0, original, errors } = error.details;
  const told = outcomeOf(original);
  if (told.kind !== 'unknown') return told;
  // From 400 to 499 the order was refused; 500 and above, or a missing code read as 0, stay
  // unknown.
  const isRefused =
    statusCode >= HttpStatusCode.BadRequest && statusCode < HttpStatusCode.InternalServerError;
  const { title, errors: reasons = errors } = (original ?? {}) as Refusal;
  return isRefused
    ? { kind: 'refused', code: title || reasons?.[0]?.message || error.message }
    : { kind: 'unknown' };
}
