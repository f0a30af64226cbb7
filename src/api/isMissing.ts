import { ApiClientError } from './ApiClientError';
import { HybrisErrorTypes } from './ApiConstants';
import { HttpStatusCode } from './HttpConstants';

/** True when the requested thing does not exist any more, so that another try is useless. Hybris has two ways to say so. */
export const isMissing = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  (error.details.statusCode === HttpStatusCode.NotFound ||
    error.details.errors?.[0]?.type === HybrisErrorTypes.UnknownIdentifierError);
