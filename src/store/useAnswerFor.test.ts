/*
 * Checks the two ways in which `useAnswerFor` recovers from a failure: a returning connection and
 * a timer whose pauses double.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { reconnect } from '@/testing/reconnect';
import { useAnswerFor } from './useAnswerFor';

test('a failed part is requested again each time the connection is back, until it has loaded', async () => {
  const ask = vi.fn(async () => 'there');
  for (const _ of ['first', 'second']) ask.mockRejectedValueOnce(new Error('no connection'));
  const { result } = renderHook(() => useAnswerFor('A part', 'it', ask, 'nothing'));
  await waitFor(() => expect(result.current).toBe('nothing'));
  // Each label names the request that the reconnect should cause. The last causes none, because
  // `load` removes the old listener and only a failure adds another.
  for (const _ of ['second', 'third', 'never']) await act(async () => reconnect());
  expect(result.current).toBe('there');
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a part whose service failed is loaded once the service works again', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const ask = vi.fn(async () => 'there');
  for (const _ of ['first', 'second']) ask.mockRejectedValueOnce(new Error('no service'));
  const { result } = renderHook(() => useAnswerFor('A part', 'it', ask));
  // The first retry comes after 10 s and fails, the second 20 s later. At 29 s there is still no
  // answer; at 31 s there is.
  await act(() => vi.advanceTimersByTimeAsync(29_000));
  expect(result.current).toBeUndefined();
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(result.current).toBe('there');
});
