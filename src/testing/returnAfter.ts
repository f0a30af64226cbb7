import { act } from '@testing-library/react';
import { onTestFinished } from 'vitest';

const turnApp = (state: 'hidden' | 'visible') =>
  act(async () => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });

/** Leaves the app, and comes back to it after so many minutes. */
export async function returnAfter(minutes: number): Promise<void> {
  await turnApp('hidden');
  const { now } = Date;
  Date.now = () => now() + minutes * 60_000;
  onTestFinished(() => {
    Date.now = now;
  });
  await turnApp('visible');
}
