import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { connection } from '@/api/isOffline';
import { useRetriedAnswer } from './useRetriedAnswer';

test('a retry loads the answer again, but keeps the known one while there is no connection', async () => {
  const ask = vi.fn(async () => ask.mock.calls.length);
  const { result } = renderHook(() => useRetriedAnswer('days', ask));
  await waitFor(() => expect(result.current.value).toBe(1));
  act(() => result.current.retry());
  await waitFor(() => expect(result.current.value).toBe(2));
  connection.provide(() => false);
  act(() => result.current.retry());
  expect([result.current.value, ask.mock.calls.length]).toEqual([2, 2]);
});
