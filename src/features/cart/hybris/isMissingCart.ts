import { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { HttpStatusCode } from '@/api/HttpConstants';

export function isMissingCart(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode, errors = [] } = error.details;
  return (
    statusCode === HttpStatusCode.BadRequest &&
    errors[0]?.type === HybrisErrorTypes.CartError &&
    errors[0].reason === HybrisErrorTypes.CartNotFound
  );
}
