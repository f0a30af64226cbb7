import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';

const TIMEOUT_MS = 30_000;

/**
 * However many calls find their token expired, it is renewed once, and all of them get the outcome in the
 * order in which they came. A renewal that hangs counts as failed, so no call waits for ever and the next
 * expiry starts a new one.
 */
export const shareRenewal = <Arguments extends unknown[]>(
  renew: (...values: Arguments) => Promise<string>,
): ((...values: Arguments) => Promise<string>) =>
  singleFlight((...values: Arguments) => withTimeout(TIMEOUT_MS, renew(...values)));
