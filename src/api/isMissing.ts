import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpConstants';

/** True when the requested thing does not exist any more, so that another try is useless. */
export const isMissing = (error: unknown): boolean =>
  error instanceof ApiClientError && error.details.statusCode === HttpStatusCode.NotFound;
