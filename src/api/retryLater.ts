import { onReconnect } from '@/platform/onReconnect';
import { isOffline } from './isOffline';

const FIRST_PAUSE_MS = 10_000;
/** Failures after which only a new connection gives hope, about ten minutes after the first. */
const MAX_PAUSES = 6;

/**
 * Repeats a failed request once the connection is back, and after a pause, which doubles with each failure. Returns the
 * function that calls this off, also after the first of both.
 */
export function retryLater(failures: number, retry: () => void): () => void {
  const timer = failures > MAX_PAUSES ? undefined : setTimeout(retry, FIRST_PAUSE_MS * 2 ** (failures - 1));
  const stopListening = onReconnect(retry, isOffline());
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
