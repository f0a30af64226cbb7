import { ApiClientError } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { classifyFailure } from '@/api/classifyFailure';
import { type OrderOutcome, readOrderOutcome } from './orderOutcome';

interface Refusal {
  title?: string;
  type?: string;
  errors?: { message?: string; type?: string }[];
}

/**
 * Result of an order after a failed call. Only an error from the back end itself refuses it; a proxy's page, a time-out
 * or a broken connection leave it open.
 */
export function readErrorOutcome(error: unknown): OrderOutcome {
  const { original } = error instanceof ApiClientError ? error.details : {};
  const outcome = readOrderOutcome(original);
  if (outcome.kind !== 'unanswered') return outcome;
  const { title, type, errors = [] } = (original ?? {}) as Refusal;
  const [firstError] = errors;
  const code = title || firstError?.message || type || firstError?.type;
  const failure = classifyFailure(error);
  if (!code || failure === 'unanswered') return outcome;
  if ([type, firstError?.type].includes(HybrisErrorTypes.CartError)) return { kind: 'cartGone' };
  return failure === 'faulted' ? { kind: 'stopped' } : { kind: 'refused', code };
}
