/*
 * Runs the countdown on fake timers, through its end and on to a new moment and none.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useMinutesTo } from './useMinutesTo';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (minutes: number) => act(() => vi.advanceTimersByTime(minutes * 60_000));

test('the minutes count down, and the callback is called once at the end', () => {
  const onReached = vi.fn();
  const moment = Date.now() + 61 * 60_000;
  const { result, rerender } = renderHook(({ to }) => useMinutesTo(to, onReached), {
    initialProps: { to: moment },
  });
  expect(result.current).toBe(61);
  pass(60);
  expect([result.current, onReached.mock.calls.length]).toEqual([1, 0]);
  // The callback came at minute 61; the four further minutes add no call, because the interval was
  // cleared.
  pass(5);
  expect([result.current, onReached.mock.calls.length]).toEqual([0, 1]);

  rerender({ to: Date.now() + 10 * 60_000 });
  expect(result.current).toBe(10);
  // Without a moment the running timer is dropped, so 20 minutes bring no second call.
  rerender({ to: 0 });
  pass(20);
  expect([result.current, onReached.mock.calls.length]).toEqual([0, 1]);
});
