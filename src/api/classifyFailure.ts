import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpStatusCode';

const { Unauthorized, RequestTimeout, TooManyRequests, InternalServerError } = HttpStatusCode;
const TEMPORARY_STATUS_CODES: readonly number[] = [Unauthorized, RequestTimeout, TooManyRequests];

/**
 * What a failed call says about the change that it asked for. "refused": it was not made. "temporary": nor was it, but
 * the same call may succeed soon. "faulted": the back end has stopped, perhaps after the change. "unanswered": the
 * response was lost, or a gateway answered instead, so that the change may still be made.
 */
export type ChangeFailure = 'refused' | 'temporary' | 'faulted' | 'unanswered';

export function classifyStatus(statusCode: number | undefined): ChangeFailure {
  // Nothing was sent.
  if (statusCode === undefined) return 'temporary';
  if (statusCode === 0 || statusCode > InternalServerError) return 'unanswered';
  if (statusCode === InternalServerError) return 'faulted';
  return TEMPORARY_STATUS_CODES.includes(statusCode) ? 'temporary' : 'refused';
}

export const classifyFailure = (error: unknown): ChangeFailure =>
  error instanceof ApiClientError ? classifyStatus(error.details.statusCode) : 'faulted';

/** True when nobody knows what the back end did. */
export const isUnanswered = (error: unknown): boolean => classifyFailure(error) === 'unanswered';

/** Only a refusal proves that nothing was changed, nor will be. */
export const isFinalRefusal = (error: unknown): boolean => classifyFailure(error) === 'refused';
