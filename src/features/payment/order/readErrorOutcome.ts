import { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { HttpStatusCode } from '@/api/HttpConstants';
import { type OrderOutcome, readOrderOutcome } from './orderOutcome';

interface Refusal {
  title?: string;
  type?: string;
  errors?: { message?: string; type?: string }[];
}

/**
 * Result of an order after a failed call. Only an error from the back end itself refuses it; a proxy's page, a time-out
 * or a broken connection leave it open. A cart that the back end no longer knows may have been ordered before.
 */
export function readErrorOutcome(error: unknown): OrderOutcome {
  if (!(error instanceof ApiClientError)) return { kind: 'unknown' };
  const { statusCode = 0, original } = error.details;
  const outcome = readOrderOutcome(original);
  if (outcome.kind !== 'unknown') return outcome;
  const { title, type, errors = [] } = (original ?? {}) as Refusal;
  const [firstError] = errors;
  const code = title || firstError?.message || type || firstError?.type;
  if (!code || statusCode > HttpStatusCode.InternalServerError) return { kind: 'unknown' };
  const isCartGone = [type, firstError?.type].includes(HybrisErrorTypes.CartError);
  // After its own error the back end has stopped, so the cart now shows whether it was ordered.
  return isCartGone || statusCode === HttpStatusCode.InternalServerError
    ? { kind: 'unknown', isPaymentEnded: true }
    : { kind: 'refused', code };
}
