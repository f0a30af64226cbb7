import { flagOf } from '@/utils/flagOf';

/** Only these words refuse. Any other status may be that of the record that the change has made. */
const REFUSALS = ['FAIL', 'FAILED', 'FAILURE', 'ERROR', 'REFUSED', 'REJECTED', 'DECLINED', 'DENIED'];

/** Some services repeat the HTTP status. */
const isRefusal = (status: unknown): boolean =>
  REFUSALS.includes(String(status).toUpperCase()) || /^[45]\d\d$/.test(String(status));

/** True for a text, a record or a list with something in it. */
const hasContent = (value: unknown): boolean =>
  typeof value === 'object' ? Object.keys(value ?? {}).length > 0 : typeof value === 'string' && value !== '';

/** Tells whether a response with a success status refuses the change all the same. Any other means that it was made. */
export function isRefused(response: unknown): boolean {
  const { status, error, errors, errorCode, success, subscriptionResult } = Object(response);
  const isDone = flagOf(success) ?? flagOf(subscriptionResult) ?? flagOf(status);
  return isDone === undefined ? [error, errors, errorCode].some(hasContent) || isRefusal(status) : !isDone;
}
