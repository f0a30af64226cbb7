import { flagOf } from '@/utils/flagOf';
import { isRefused } from './isRefused';

/** `isRefused` for what must not be believed too easily. "unknown": no content, or a status that is a word of its own. */
export function readChangeOutcome(response: unknown): 'done' | 'refused' | 'unknown' {
  if (isRefused(response)) return 'refused';
  const { success, status } = Object(response);
  const isDone = flagOf(success) || flagOf(status) || /^success$/i.test(String(status));
  return isDone || (status === undefined && Object.keys(Object(response)).length > 0) ? 'done' : 'unknown';
}
