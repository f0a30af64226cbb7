import { isMissing } from '@/api/isMissing';
import { pause } from '@/platform/pause';
import { Logger } from '@/utils/Logger';

/** Milliseconds before the next tries: connections are often at their worst when an app starts. */
const PAUSES_MS = [5_000, 30_000];

/**
 * Runs a background task, and repeats it after a failure because the whole visit needs what it loads. Something that
 * doesn't exist is requested only once.
 */
export async function untilDone(name: string, run: () => unknown, isWanted = () => true): Promise<void> {
  for (const wait of [...PAUSES_MS, 0]) {
    try {
      await run();
      return;
    } catch (error) {
      Logger.warn(`${name} failed`, error);
      if (wait === 0 || isMissing(error)) return;
    }
    await pause(wait);
    if (!isWanted()) return;
  }
}
