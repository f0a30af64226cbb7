import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpConstants';

/** True when nobody knows what the back end did: the answer was lost, or a gateway answered in its place. */
export function isUnanswered(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode } = error.details;
  return statusCode === 0 || (statusCode ?? 0) > HttpStatusCode.InternalServerError;
}
