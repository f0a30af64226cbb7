import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { startStore } from '@/testing/render';
import { type ApiClient, sendThrough } from '../ApiClient';
import { type AuthHelper, signInSession } from '../AuthHelper';
import { AuthenticationRepository } from './AuthenticationRepository';
import { BLCartClient, BLCheckoutClient } from './clients';
import { shopperState, TokenAccessorService } from './TokenAccessorService';

beforeEach(() => {
  startStore();
});

afterEach(() => {
  vi.useRealTimers();
  configuration.use(undefined);
  shopperState.provide(undefined);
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

const signedIn = (access_token: string) => ({
  isUserLoggedIn: () => true,
  getLoginResponse: () => ({ access_token }),
});

test('the signed-in shopper’s token is cached until it is cleared', async () => {
  expect(await TokenAccessorService.getActiveToken()).toBeUndefined();
  shopperState.provide(signedIn('first'));
  expect(await TokenAccessorService.getActiveToken()).toBe('first');
  shopperState.provide(signedIn('second'));
  expect(await TokenAccessorService.getActiveToken()).toBe('first');
  TokenAccessorService.accessToken = undefined;
  expect(await TokenAccessorService.getActiveToken()).toBe('second');
  TokenAccessorService.accessToken = undefined;
});

test('a guest gets a token with the app’s client name and secret', async () => {
  expect(await AuthenticationRepository.generateGuestUserAccessToken()).toEqual({
    access_token: expect.stringMatching(/.{20}/),
    token_type: 'Bearer',
    expires_in: 3600,
    scope: 'ANONYMOUS',
  });
});
