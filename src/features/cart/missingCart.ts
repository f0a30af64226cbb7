import { ApiClientError, type BackEndErrorEntry } from '@/api/ApiClientError';
import { isFinalRefusal } from '@/api/classifyFailure';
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

/** True when a cart can't be read any more, whatever the reason. */
export const isReadCartMissing = (error: unknown): boolean =>
  readCartErrorReason(error) !== undefined || isMissing(error);

/** True when a refused change was made for another state of the cart. */
export const isCartStale = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  (error.details.original as { type?: string } | undefined)?.type === STALE_CART;
