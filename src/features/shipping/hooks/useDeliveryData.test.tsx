import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { connection } from '@/api/isOffline';
import { useDeliveryData } from './useDeliveryData';

test('a retry of an earlier render loads the data of the present key', async () => {
  const { result, rerender } = renderHook(({ area }) => useDeliveryData(async (key) => key, area), {
    initialProps: { area: 'first' },
  });
  await waitFor(() => expect(result.current.data).toBe('first'));
  const { retry } = result.current;
  rerender({ area: 'second' });
  act(() => retry());
  await waitFor(() => expect(result.current).toMatchObject({ data: 'second', isLoading: false }));
});

test('a retry loads the data again, but keeps it while there is no connection', async () => {
  const load = vi.fn(async () => load.mock.calls.length);
  const { result } = renderHook(() => useDeliveryData(load, 'days'));
  await waitFor(() => expect(result.current.data).toBe(1));
  act(() => result.current.retry());
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  await waitFor(() => expect(result.current.data).toBe(2));
  connection.provide(() => false);
  act(() => result.current.retry());
  expect([result.current.data, load.mock.calls.length]).toEqual([2, 2]);
});
