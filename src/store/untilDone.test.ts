import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiClientError } from '@/api/ApiClientError';
import { untilDone } from './untilDone';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const lost = new Error('lost');
const missing = new ApiClientError('', { statusCode: 404 });

test.each<[string, outcomes: (Error | undefined)[], isWanted: boolean, tries: number]>([
  ['works at once', [undefined], true, 1],
  ['fails once', [lost, undefined], true, 2],
  ['always fails', [lost, lost, lost, lost], true, 3],
  ['requests something that does not exist', [missing], true, 1],
  ['is no longer wanted', [lost], false, 1],
])('how often a task is tried that %s', async (_, outcomes, isWanted, tries) => {
  const run = vi.fn(async () => {
    const outcome = outcomes[run.mock.calls.length - 1];
    if (outcome) throw outcome;
  });
  const end = untilDone('A task', run, () => isWanted);
  await vi.runAllTimersAsync();
  await end;
  expect(run).toHaveBeenCalledTimes(tries);
});
