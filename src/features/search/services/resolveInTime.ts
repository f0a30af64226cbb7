import { withTimeout } from '@/utils/withTimeout';

/** Milliseconds that loaded products wait for the data of their category. */
const TIMEOUT_MS = 1500;

/** The name and look of a category, unless they are late. */
export const resolveInTime = <Facts>(facts?: Promise<Facts | undefined>): Promise<Facts | undefined> =>
  facts ? withTimeout(TIMEOUT_MS, facts).catch(() => undefined) : Promise.resolve(undefined);
