import { pause } from '@/platform/pause';

/** Milliseconds before each further try. */
const PAUSES_MS = [50, 400];

/** Tries something that a phone may refuse, and do a moment later. */
export async function tryRepeatedly<Result>(step: () => Promise<Result>): Promise<Result> {
  for (const milliseconds of PAUSES_MS) {
    try {
      return await step();
    } catch {
      await pause(milliseconds);
    }
  }
  return step();
}
