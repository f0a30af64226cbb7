import { ApiClientError } from './ApiClientError';
import { isFinalRefusal } from './classifyFailure';
import { HttpStatusCode } from './HttpStatusCode';

/** What back ends call a missing thing, where they refuse with status 400. */
const MISSING =
  /^Unknown(Identifier|Resource)Error|NotFoundError|_NOT_FOUND$|^WishList(ProductNotFound|NoExists)$/;

/** True when the requested thing does not exist any more, so that another try is useless. */
export function isMissing(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, errors = [], original } = error.details;
  // A gateway that can't reach its service answers with a page of its own.
  if (statusCode === HttpStatusCode.NotFound) return typeof original !== 'string' || original === '';
  const { type = '', message = '' } = errors[0] ?? {};
  return statusCode === HttpStatusCode.Gone || (isFinalRefusal(error) && MISSING.test(type || message));
}
