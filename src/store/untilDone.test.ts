/*
 * Checks how often `untilDone` repeats a task and what ends the repetition. Fake timers let the
 * pauses between tries pass without real waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiClientError } from '@/api/ApiClientError';
import { reconnect } from '@/testing/reconnect';
import { untilDone } from './untilDone';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const lost = new Error('lost');
const missing = new ApiClientError('', { statusCode: 404 });

// `untilDone` sets no limit itself. With 20 failures in store, the seventh try is the last because
// `retryLater` then leaves no timer to run.
test.each<[string, failures: Error[], isWanted: boolean, tries: number]>([
  ['works at once', [], true, 1],
  ['fails once', [lost], true, 2],
  ['always fails', Array(20).fill(lost), true, 7],
  ['requests something that does not exist', [missing], true, 1],
  ['is no longer wanted', [lost], false, 1],
])('how often a task is tried that %s', async (_, failures, isWanted, tries) => {
  const run = vi.fn(async () => {});
  for (const failure of failures) run.mockRejectedValueOnce(failure);
  // Not awaited, since the promise stays pending if no retry comes. `isWanted` must hold before
  // the first try, or the task would never run.
  untilDone('A task', run, () => isWanted || run.mock.calls.length === 0);
  await vi.runAllTimersAsync();
  expect(run).toHaveBeenCalledTimes(tries);
});

test('a task that failed without a connection runs as soon as there is one', async () => {
  const run = vi.fn(async () => {});
  run.mockRejectedValueOnce(lost);
  const end = untilDone('A task', run);
  // Lets the first failure be handled, so that the wait for a connection has begun.
  await vi.advanceTimersByTimeAsync(1);
  reconnect();
  await end;
  expect(run).toHaveBeenCalledTimes(2);
});
