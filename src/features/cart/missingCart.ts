import { ApiClientError, type BackEndErrorEntry } from '@/api/ApiClientError';
import { isFinalRefusal } from '@/api/classifyFailure';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { isMissing } from '@/api/isMissing';

/** Refuses a change that was made for another state of the cart. */
export const STALE_CART = 'STALE_CART_ERROR';

/** The reason of an error about the cart; undefined for all other errors. */
function readCartErrorReason(error: unknown): string | undefined {
  if (!(error instanceof ApiClientError)) return undefined;
  const { original, errors = [] } = error.details;
  const cartError = [errors[0], original as BackEndErrorEntry | undefined].find(
    (entry) => entry?.type === 'CartError',
  );
  if (!isFinalRefusal(error) || !cartError) return undefined;
  return cartError.reason || 'notFound';
}

/** True for the agreed refusal of a cart that is gone, which proves that it was ordered. */
export const isMissingCart = (error: unknown): boolean => readCartErrorReason(error) === 'notFound';

/** True when the cart's own service says that it can't be read any more. A gateway doesn't know the reasons. */
export const isCartRefused = (error: unknown): boolean => readCartErrorReason(error) !== undefined;

/** True when a cart can't be read any more, whatever the reason. */
export const isReadCartMissing = (error: unknown): boolean => isCartRefused(error) || isMissing(error);

/**
 * True when a remembered cart can't be read any more, so that another one may take its place. A page with status 404 counts,
 * too: if it comes from a gateway without its service, no other cart opens either.
 */
export const isRememberedCartGone = (error: unknown): boolean =>
  isReadCartMissing(error) ||
  (error instanceof ApiClientError && error.details.statusCode === HttpStatusCode.NotFound);

/** True for the agreed type of a refusal, or one of the status codes that others have for its reason. */
function isRefusedAs(error: unknown, type: string, ...statusCodes: unknown[]): boolean {
  const { original, statusCode } = (error as Partial<ApiClientError>).details ?? {};
  return (original as BackEndErrorEntry | undefined)?.type === type || statusCodes.includes(statusCode);
}

export const isTokenRefused = (error: unknown): boolean =>
  isRefusedAs(error, 'GUEST_TOKEN_INVALID', HttpStatusCode.Unauthorized, HttpStatusCode.Forbidden);

/** True when a refused change was made for another state of the cart. */
export const isCartStale = (error: unknown): boolean =>
  isRefusedAs(error, STALE_CART, HttpStatusCode.Conflict, HttpStatusCode.PreconditionFailed);
