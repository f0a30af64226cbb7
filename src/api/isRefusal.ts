import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpConstants';

const { BadRequest, Unauthorized, Forbidden } = HttpStatusCode;
const REFUSALS: readonly (number | undefined)[] = [BadRequest, Unauthorized, Forbidden];

/**
 * The back end said no to a renewal. A lost connection says nothing about the session, and neither does a web
 * page that some network puts in the place of the answer.
 */
export const isRefusal = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  REFUSALS.includes(error.details.statusCode) &&
  typeof error.details.original !== 'string';
