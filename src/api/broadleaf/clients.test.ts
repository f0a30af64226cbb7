import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { startStore } from '@/testing/render';
import { type ApiClient, sendThrough } from '../ApiClient';
import { type AuthHelper, signInSession } from '../AuthHelper';
import { BLCartClient, BLCheckoutClient } from './clients';

beforeEach(() => {
  startStore();
});

afterEach(() => {
  vi.useRealTimers();
  configuration.use(undefined);
  signInSession.provide(undefined);
});

/** Milliseconds after which an unanswered call fails. */
const timeoutOf = async (client: ApiClient) => {
  vi.useFakeTimers();
  sendThrough(
    (input, init) =>
      new Promise((_, reject) => {
        const { signal } = new Request(input, init);
        signal.addEventListener('abort', () => reject(signal.reason));
      }),
  );
  const start = Date.now();
  const failed = client.get('api/anything').catch(() => Date.now() - start);
  await vi.advanceTimersByTimeAsync(60_000);
  return failed;
};

test.each([
  [true, 15_000, 25_000],
  [false, 10_000, 10_000],
])(
  'each client has the timeout of its service (configured timeouts are on: %s)',
  async (isEnabled, cart, checkout) => {
    const blcRequestTimeoutConfigs = { cart: 15_000, checkout: 25_000 };
    configuration.use({ requestTimeOutConfiguration: { blc: { isEnabled, blcRequestTimeoutConfigs } } });
    signInSession.provide({ getAccessToken: async () => 'token' } as AuthHelper);
    expect(await timeoutOf(BLCartClient)).toBe(cart);
    expect(await timeoutOf(BLCheckoutClient)).toBe(checkout);
  },
);
