import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { startStore } from '@/testing/render';
import { sendThrough } from '../ApiClient';
import { type AuthHelper, signInSession } from '../AuthHelper';
import { CommerceClient } from '../CommerceClient';
import { voucherSegment } from './voucherSegment';

beforeEach(() => {
  startStore();
});

afterEach(() => {
  configuration.use(undefined);
  signInSession.provide(undefined);
  voucherSegment.provide(undefined);
  vi.restoreAllMocks();
});

const PRODUCT = 'v2/zentoae/en/products/1001';
const VOUCHERS = 'v2/zentoae/en/users/current/carts/7/vouchers';

test('every request has the app’s headers, and some have additional ones', async () => {
  configuration.use({ isPdpBlockEnabled: true, voucherOfferStripPDP: true, apiIdentifierKey: 'app-key' });
  signInSession.provide({ getAccessToken: async () => 'token' } as AuthHelper);
  voucherSegment.provide(async () => 'gold');
  await LocalStorage.set(LocalStorageKeys.INSTALLED_STORE, 'com.store');

  let headers = new Headers();
  sendThrough(async (input, init) => {
    headers = new Request(input, init).headers;
    return Response.json({});
  });
  const headersOf = async (call: Promise<unknown>) => {
    await call;
    return Object.fromEntries([...headers].map(([name, value]) => [name.toLowerCase(), value]));
  };
  const client = CommerceClient;

  const plain = await headersOf(client.get(PRODUCT, { options: 'BASIC' }));
  expect(plain).toMatchObject({
    access_token: 'token',
    'x-request-id': expect.stringMatching(/^[\da-f-]{36}$/),
    'x-device-id': expect.stringMatching(/./),
    'x-installed-store': 'com.store',
    'x-qrt-api': 'app-key',
    x_qrt_oattr_type: 'android',
  });
  expect(plain).not.toHaveProperty('x-base-image-rendering');
  expect(await headersOf(client.get(PRODUCT, { options: 'PRICE,STATIC_FULL' }))).toMatchObject({
    'x-base-image-rendering': 'true',
  });
  expect(await headersOf(client.post(VOUCHERS, { voucherId: 'TEN' }))).toMatchObject({
    'x-user-segment': 'gold',
  });
  expect(await headersOf(client.post(VOUCHERS, { code: 'TEN' }))).not.toHaveProperty('x-user-segment');
  expect(await headersOf(client.post('/oauth/token', {}))).not.toHaveProperty('access_token');
});

test('a call that names its token in the query or form, too, is repeated with the new one everywhere', async () => {
  const session = { isLoggedUser: async () => true, forgetGuestToken: async () => {} };
  const getAccessToken = vi.fn(async () => 'new-token').mockResolvedValueOnce('old-token');
  signInSession.provide({ ...session, getAccessToken } as unknown as AuthHelper);
  const calls: string[] = [];
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    calls.push(`${request.headers.get('access_token')} ${request.url} ${await request.text()}`);
    return calls.at(-1)!.includes('old-token') ? Response.json({}, { status: 401 }) : Response.json({ a: 1 });
  });
  const query = { accessToken: 'old-token', guid: '7' };
  await CommerceClient.post('v2/zentoae/en/storeLocator', { access_token: 'old-token' }, query);
  expect(calls).toHaveLength(2);
});
