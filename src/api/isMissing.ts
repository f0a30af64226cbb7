import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpConstants';

/** What back ends call a missing thing, where they refuse with status 400. */
const MISSING =
  /^Unknown(Identifier|Resource)Error|NotFoundError|_NOT_FOUND$|^WishList(ProductNotFound|NoExists)$/;

/** True when the requested thing does not exist any more, so that another try is useless. */
export function isMissing(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, errors = [] } = error.details;
  if (statusCode === HttpStatusCode.NotFound) return true;
  const { type = '', message = '' } = errors[0] ?? {};
  return statusCode === HttpStatusCode.BadRequest && MISSING.test(type || message);
}
