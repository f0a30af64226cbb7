/*
 * Checks that `useOptionalData` recovers through a returning connection or a timer, and stops
 * asking once it has data.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { reconnect } from '@/testing/reconnect';
import { useOptionalData } from './useOptionalData';

test('failed data is requested again each time the connection is back, until it has loaded', async () => {
  const load = vi.fn(async () => 'there');
  for (const _ of ['first', 'second']) load.mockRejectedValueOnce(new Error('no connection'));
  const { result } = renderHook(() => useOptionalData(load, 'it', 'nothing'));
  await waitFor(() => expect(result.current).toBe('nothing'));
  // A success clears the error, so no further retry is set up and the last reconnect finds nothing
  // to do.
  for (const _ of ['second', 'third', 'never']) await act(async () => reconnect());
  expect(result.current).toBe('there');
  expect(load).toHaveBeenCalledTimes(3);
});

test('data of a failed service is loaded once the service works again', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const load = vi.fn(async () => 'there');
  for (const _ of ['first', 'second']) load.mockRejectedValueOnce(new Error('no service'));
  const { result } = renderHook(() => useOptionalData(load));
  // The time passes in steps because an effect sets up each retry, and React runs it only when
  // `act` ends. One step of 29 s would not start the second wait in time.
  for (const time of [0, 11_000, 18_000]) await act(() => vi.advanceTimersByTimeAsync(time));
  expect(result.current).toBeUndefined();
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(result.current).toBe('there');
});
