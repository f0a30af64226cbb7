import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { reconnect } from '@/testing/reconnect';
import { useAnswerFor } from './useAnswerFor';

test('a part that did not come is asked for again when the connection is back, and until it has come', async () => {
  const ask = vi.fn(async () => 'there');
  for (const _ of ['first', 'second']) ask.mockRejectedValueOnce(new Error('no connection'));
  const { result } = renderHook(() => useAnswerFor('A part', 'it', ask, 'nothing'));
  await waitFor(() => expect(result.current).toBe('nothing'));
  for (const _ of ['second', 'third', 'never']) await act(async () => reconnect());
  expect(result.current).toBe('there');
  expect(ask).toHaveBeenCalledTimes(3);
});
