import { getConfig } from '@testing-library/react';
import { vi } from 'vitest';
import { openCalls } from './sandbox';

/** More than the app ever needs from an answer to its next call. */
const TURNS = 20;

/**
 * Waits until the sandbox has answered every call that reached it, and the app has done all that follows: what must
 * not happen would have happened by then. Where a timer comes first, `timer` is its time in milliseconds.
 */
export const allQuiet = (timer = 0): Promise<void> =>
  getConfig().asyncWrapper(async () => {
    await new Promise((resolve) => setTimeout(resolve, timer));
    for (let turn = 0; turn < TURNS; turn += 1) {
      await vi.dynamicImportSettled();
      await new Promise((resolve) => setTimeout(resolve, 1));
      if (openCalls.size > 0) turn = 0;
    }
  });
