import { withTimeout } from './withTimeout';

/** Milliseconds that the main response waits for the other one. */
const TIMEOUT_MS = 1500;

/**
 * Waits for what a page needs, with something that it can do without: that is undefined if it fails, or comes much
 * later.
 */
export async function withExtra<Main, Extra>(
  main: Promise<Main>,
  extra?: Promise<Extra>,
): Promise<[Main, Extra | undefined]> {
  const safeExtra = extra?.catch(() => undefined);
  const response = await main;
  return [response, await (safeExtra && withTimeout(TIMEOUT_MS, safeExtra).catch(() => undefined))];
}
