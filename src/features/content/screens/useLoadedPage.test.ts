import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { useLoadedPage } from './useLoadedPage';

test('a page stays while it is reloaded, even if that fails, and disappears when another address opens', async () => {
  await I18nService.init();
  let isLost = false;
  const load = async (url: string) => {
    if (isLost) throw new Error('lost');
    return `page of ${url}`;
  };
  const { result, rerender } = renderHook(({ url }) => useLoadedPage(() => load(url), url), {
    initialProps: { url: 'a' },
  });
  const isThere = (url: string) =>
    waitFor(() => expect(result.current).toMatchObject({ content: `page of ${url}`, loading: false }));
  await isThere('a');
  isLost = true;
  act(() => void result.current.reload());
  expect(result.current).toMatchObject({ content: 'page of a', loading: true });
  await isThere('a');
  expect(result.current.error).toBe('');

  rerender({ url: 'b' });
  expect(result.current).toMatchObject({ content: undefined, loading: true });
  await waitFor(() => expect(result.current.error).not.toBe(''));
  isLost = false;
  act(() => void result.current.reload());
  await isThere('b');
});
