import { afterEach, expect, test, vi } from 'vitest';
import { readModel } from '@/models/model';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Cart } from '../models/Cart';

const sendCode = vi.hoisted(() => vi.fn(async (_code: string) => {}));
vi.mock('../codes/codeCalls', () => ({ sendCode }));

afterEach(() => vi.useRealTimers());

/** A start of the app: nothing is left in memory, everything is in the phone's stores. */
async function start() {
  vi.resetModules();
  const { startStore } = await import('@/testing/render');
  startStore();
  return import('./mergeGuestBasket');
}

const basketOf = (quantity: number): Cart => readModel(Cart, { entries: [{ quantity }] });

/** Stays without an answer, as when the app is closed. */
const never = () => new Promise<void>(() => {});

test.each([0, 7])(
  'a merge isn’t repeated when the app was closed before its answer came, and opened %i days later',
  async (days) => {
    let pieces = 2;
    const readBasket = async () => basketOf(pieces);
    const merge = vi.fn(() => {
      pieces += 1;
      return never();
    });
    const { mergeGuestBasket } = await start();
    mergeGuestBasket('guest', readBasket, merge);
    await vi.waitUntil(() => pieces > 2);
    vi.setSystemTime(Date.now() + days * 24 * 3_600_000);
    const nextRun = await start();
    await nextRun.mergeGuestBasket('guest', readBasket, merge);
    expect(merge).toHaveBeenCalledTimes(1);
  },
);

test('a guest’s promo code is applied after the next start when the app was closed before', async () => {
  let pieces = 2;
  const merge = async () => {
    pieces += 1;
  };
  const run = await start();
  const { LocalStorage } = await import('@/storage/LocalStorage');
  await LocalStorage.set(LocalStorageKeys.GUEST_CODES, { guid: 'guest', codes: ['WELCOME10'] });
  sendCode.mockImplementationOnce(never);
  run.mergeGuestBasket('guest', async () => basketOf(pieces), merge);
  await vi.waitUntil(() => sendCode.mock.calls.length > 0);
  const nextRun = await start();
  await nextRun.mergeGuestBasket('guest', async () => basketOf(pieces), merge);
  expect(sendCode.mock.calls).toEqual([['WELCOME10'], ['WELCOME10']]);
  expect(pieces).toBe(3);
});
