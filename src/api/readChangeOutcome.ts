import { flagOf } from '@/utils/flagOf';

/** Only these words refuse. Any other status may be that of the record that the change has made. */
const REFUSALS = ['FAIL', 'FAILED', 'FAILURE', 'ERROR', 'REFUSED', 'REJECTED', 'DECLINED', 'DENIED'];

/** True for a text, a record or a list with something in it. */
const hasContent = (value: unknown): boolean =>
  typeof value === 'object' ? Object.keys(value ?? {}).length > 0 : typeof value === 'string' && value !== '';

/**
 * What a response with a success status says about the change that was asked for. "unknown": it is empty, or has a word
 * of its own. Then the changed record decides, so load it before the shopper hears anything.
 */
export function readChangeOutcome(response: unknown): 'done' | 'refused' | 'unknown' {
  if (!hasContent(response) || typeof response !== 'object') return 'unknown';
  const { status, error, errors, errorCode, ...flags } = response as Record<string, unknown>;
  const result = flagOf(flags.success) ?? flagOf(flags.subscriptionResult) ?? flagOf(status);
  if (result !== undefined) return result ? 'done' : 'refused';
  if ([error, errors, errorCode].some(hasContent)) return 'refused';
  if (status === undefined) return 'done';
  const word = String(status).toUpperCase();
  // Some services repeat the HTTP status.
  if (REFUSALS.includes(word) || /^[45]\d\d$/.test(word)) return 'refused';
  return word === 'SUCCESS' ? 'done' : 'unknown';
}
