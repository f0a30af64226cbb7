import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useReloadAfterSale } from './useReloadAfterSale';

const NOW = Date.UTC(2026, 0, 1);
afterEach(() => vi.useRealTimers());

test.each([
  ['that ends while its listing is open', NOW + 5000, 1],
  ['that was over before', NOW - 5000, 0],
  ['without an end', undefined, 0],
])('how often the products of a sale %s are reloaded', (_, timerEndTime, times) => {
  vi.useFakeTimers({ now: NOW });
  const reload = vi.fn();
  const { rerender } = renderHook(() => useReloadAfterSale({ timerEndTime }, reload));
  expect(reload).not.toHaveBeenCalled();
  act(() => vi.advanceTimersByTime(60_000));
  rerender();
  expect(reload).toHaveBeenCalledTimes(times);
});
