import { isMissing } from '@/api/isMissing';
import { retryLater } from '@/api/retryLater';
import { Logger } from '@/utils/Logger';

/**
 * Runs a background task, and repeats it after a failure because the whole visit needs what it loads. Something that
 * doesn't exist is requested only once.
 */
export async function untilDone(name: string, run: () => unknown, isWanted = () => true): Promise<void> {
  for (let failures = 1; isWanted(); failures += 1) {
    try {
      await run();
      return;
    } catch (error) {
      Logger.warn(`${name} failed`, error);
      if (isMissing(error)) return;
    }
    let stopWaiting: (() => void) | undefined;
    await new Promise<void>((retry) => {
      stopWaiting = retryLater(failures, retry);
    });
    stopWaiting?.();
  }
}
