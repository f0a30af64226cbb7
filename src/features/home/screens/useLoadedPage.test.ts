import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { useLoadedPage } from './useLoadedPage';

test('a page stays while it loads anew, and goes when another address is opened', async () => {
  const load = async (url: string) => `page of ${url}`;
  const { result, rerender } = renderHook(({ url }) => useLoadedPage(() => load(url), url), {
    initialProps: { url: 'a' },
  });
  await waitFor(() => expect(result.current).toMatchObject({ content: 'page of a', loading: false }));
  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ content: 'page of a', loading: true });
  rerender({ url: 'b' });
  expect(result.current).toMatchObject({ content: undefined, loading: true });
  await waitFor(() => expect(result.current).toMatchObject({ content: 'page of b', loading: false }));
});
