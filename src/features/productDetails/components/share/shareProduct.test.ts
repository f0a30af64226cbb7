/*
 * Lets the share sheet reject in two ways and checks that both are reported once as not shared,
 * but only a real failure raises an alert.
 */
import { expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { shareProduct } from './shareProduct';

test.each([
  ['AbortError', 'dismissed', 0],
  ['NotAllowedError', 'failed', 1],
])('a share sheet that ends with %s is reported as %s', async (name, outcome, alerts) => {
  const errorAlert = vi.spyOn(AlertHelper, 'error').mockReturnValue(undefined as never);
  // Spying again returns the same spy, which would still hold the previous row's calls.
  errorAlert.mockClear();
  vi.stubGlobal('navigator', { ...navigator, share: () => Promise.reject(new DOMException('', name)) });
  const report = vi.fn();
  await shareProduct({ title: 'Vase', url: 'https://shop.example/p/1' }, report);
  vi.unstubAllGlobals();
  expect(report).toHaveBeenCalledExactlyOnceWith(false, outcome);
  expect(errorAlert).toHaveBeenCalledTimes(alerts);
});
