import { expect, test, vi } from 'vitest';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const sendCode = vi.hoisted(() => vi.fn(async (_code: string) => {}));
vi.mock('../codes/codeCalls', () => ({ sendCode }));
vi.mock('@/platform/pause', () => ({ pause: async () => {} }));

const guestCart = { code: 'guest', guid: 'guest' };

/** A start of the app: nothing is left in memory, everything is in the phone's stores. */
async function start() {
  vi.resetModules();
  const { startStore } = await import('@/testing/render');
  startStore();
  return import('./mergeGuestBasket');
}

test('a guest’s promo code is applied after the next start when the app was closed before', async () => {
  let isMerged = false;
  const merge = async () => {
    if (isMerged) return false;
    isMerged = true;
    return true;
  };
  const run = await start();
  const { LocalStorage } = await import('@/storage/LocalStorage');
  await LocalStorage.set(LocalStorageKeys.GUEST_CODES, { guid: 'guest', codes: ['WELCOME10'] });
  // Stays without an answer, as when the app is closed.
  sendCode.mockImplementationOnce(() => new Promise(() => {}));
  run.mergeGuestBasket(guestCart, merge);
  await vi.waitUntil(() => sendCode.mock.calls.length > 0);
  const nextRun = await start();
  await nextRun.mergeGuestBasket(guestCart, merge);
  expect(sendCode.mock.calls).toEqual([['WELCOME10'], ['WELCOME10']]);
});
