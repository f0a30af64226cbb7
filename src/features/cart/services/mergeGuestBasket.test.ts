import { expect, test, vi } from 'vitest';

/** A start of the app: nothing is left in memory, everything is in the phone's stores. */
async function start() {
  vi.resetModules();
  const { startStore } = await import('@/testing/render');
  startStore();
  return import('./mergeGuestBasket');
}

test('a merge isn’t repeated when the app was closed before its answer came', async () => {
  let pieces = 2;
  const countPieces = async () => pieces;
  const merge = vi.fn(() => {
    pieces += 1;
    return new Promise<void>(() => {});
  });
  const { mergeGuestBasket } = await start();
  mergeGuestBasket('guest', countPieces, merge);
  await vi.waitUntil(() => pieces > 2);
  const nextRun = await start();
  await nextRun.mergeGuestBasket('guest', countPieces, merge);
  expect(merge).toHaveBeenCalledTimes(1);
});
