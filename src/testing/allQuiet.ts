import { getConfig } from '@testing-library/react';
import { vi } from 'vitest';
import { openCalls } from './sandbox';

/** More turns than the app ever needs between a response and its next request. */
const TURNS = 20;

/**
 * Waits until every request has its response, and the app has handled it. Whatever must not happen would have happened
 * by then. `timer` is the time in milliseconds that the app itself waits before.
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
