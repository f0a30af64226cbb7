/*
 * Calls askForReview once a day for 120 simulated days. Day 0 only stores a due time; the
 * questions follow on day 7 and, 90 days later, on day 97.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { AppReview } from '@/platform/AppReview';
import { askForReview } from './askForReview';

const DAY = 24 * 60 * 60 * 1000;

afterEach(() => vi.useRealTimers());

test('the shopper is asked to rate the app after a week, and then every three months', async () => {
  const ask = vi.spyOn(AppReview, 'ask').mockResolvedValue(true);
  // Only Date is faked, so real timers behind the awaited calls keep running.
  vi.useFakeTimers({ toFake: ['Date'] });
  const promptDays: number[] = [];
  for (let day = 0; day < 120; day += 1) {
    await askForReview();
    if (ask.mock.calls.length > promptDays.length) promptDays.push(day);
    vi.setSystemTime(Date.now() + DAY);
  }
  expect(promptDays).toEqual([7, 97]);
});
