import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { HttpExchange } from '@/platform/HttpExchange';
import type { HttpAnswer, HttpRequest } from '@/platform/HttpExchangeTypes';
import { StorageService } from '@/storage/StorageService';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { sentMessages, shoppers } from '@/testing/shoppers';
import { cancelSessionRequests, SessionChanged } from '../services/sessionChanges';
import { AuthError } from './AuthError';
import { BLAuthFlowApi } from './BLAuthFlowApi';
import { discardSession, openBLSession, readLoginResponse, renewSession } from './blSession';
import { CookieManager } from './CookieManager';
import { customerId } from './customerId';

const { layla, unverifiedEmail } = shoppers;
const credentials = { username: layla.email, password: layla.password };

const send = HttpExchange.send;
let requests: HttpRequest[];

/** Changes the response of one step of the sign-in. */
function changeResponse(
  step?: string,
  change: (answer: HttpAnswer) => Partial<HttpAnswer> = () => ({}),
): void {
  vi.spyOn(HttpExchange, 'send').mockImplementation(async (request) => {
    requests.push(request);
    const answer = await send(request);
    const isStep = step !== undefined && `${request.method} ${request.url}`.includes(step);
    return isStep ? { ...answer, ...change(answer) } : answer;
  });
}

beforeEach(async () => {
  requests = [];
  await I18nService.init();
  startStore();
  changeResponse();
});

afterEach(() => {
  vi.restoreAllMocks();
});

const withoutLocation = () => ({ location: undefined });
const withQuery = (query: string) => () => ({ location: `http://localhost/svc/broadleaf/done?${query}` });
const edited = (pattern: RegExp, text: string) => (answer: HttpAnswer) => ({
  location: answer.location?.replace(pattern, text),
});

// After a correct password the server redirects to the authorise address again, this time with cookies.
const FIRST = 'GET http://localhost/svc/broadleaf/auth/oauth/authorize';

test.each<[keyof typeof AuthError, step: string, change: (answer: HttpAnswer) => Partial<HttpAnswer>]>([
  ['Unknown', FIRST, withoutLocation],
  ['SessionActive', FIRST, withQuery('code=1')],
  ['Unknown', 'POST http://localhost/svc/broadleaf/auth/login', withoutLocation],
  ['TokenResponseError', '/auth/oauth/token', () => ({ status: 201 })],
])('a sign-in fails with %s if the response to %s is wrong', async (reason, step, change) => {
  changeResponse(step, change);
  await expect(BLAuthFlowApi.login(credentials)).rejects.toThrow(AuthError[reason]);
});

test.each<[keyof typeof AuthError, RegExp, string]>([
  ['CodeNotFound', /code=[^&]+&/, ''],
  ['StateNotFound', /&state=.*/, ''],
  ['StateNotFound', /state=.*/, 'state=another'],
])('a final redirect fails with %s if its part %s is replaced by "%s"', async (reason, part, text) => {
  changeResponse(FIRST, (answer) => (answer.location?.includes('code=') ? edited(part, text)(answer) : {}));
  await expect(BLAuthFlowApi.login(credentials)).rejects.toThrow(AuthError[reason]);
});

test.each([
  ['WrongCredentials', layla.email, 'guess'],
  ['InactiveUser', unverifiedEmail.email, unverifiedEmail.password],
] as const)('the server refuses a sign-in with %s', async (reason, username, password) => {
  await expect(BLAuthFlowApi.login({ username, password })).rejects.toThrow(AuthError[reason]);
  expect(requests.some(({ url }) => url.includes('/oauth/token'))).toBe(false);
});

test('a server that does not answer makes the sign-in fail after ten seconds', async () => {
  vi.useFakeTimers();
  vi.spyOn(HttpExchange, 'send').mockReturnValue(new Promise(() => {}));
  const outcome = expect(BLAuthFlowApi.login(credentials)).rejects.toMatchObject({
    details: { statusCode: 0 },
  });
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await outcome;
});

test('cookies are not sent to another host after a redirect', async () => {
  changeResponse('POST http://localhost/svc/broadleaf/auth/login', () => ({
    location: 'https://elsewhere.example/svc/broadleaf/auth',
  }));
  await expect(BLAuthFlowApi.login(credentials)).rejects.toThrow();
  const abroad = requests.filter(({ url }) => url.startsWith('https://elsewhere'));
  expect(abroad).toHaveLength(1);
  expect(abroad[0].headers).not.toHaveProperty('Cookie');
});

const registration = {
  email: 'nora+shop@shopper.example',
  firstName: 'Nora',
  lastName: 'Saad',
  password: 'Sandbox2024',
  mobile: '',
  ovantiAccountAction: 'create',
} as const;

test('an e-mail address with a "+" can register, sign in and change the password', async () => {
  const answer = await BLAuthFlowApi.signup(registration);
  expect(JSON.parse(answer.body)).toMatchObject({ email_address: registration.email });
  const change = () => BLAuthFlowApi.changePassword('Sandbox2024', 'Another2025');
  await change();
  await expect(change()).rejects.toThrow('notOk');
  // The first change has ended the session.
  await BLAuthFlowApi.login({ username: registration.email, password: 'Another2025' });
  changeResponse('POST', () => ({ status: 302, location: '/auth/change-password?error=mismatch' }));
  await expect(change()).rejects.toThrow('notOk');
  for (const body of [
    '<form><p>This is not your password</p><input name="currentPassword"></form>',
    '{"success":false}',
  ]) {
    changeResponse('POST', () => ({ status: 200, location: undefined, body }));
    await expect(change()).rejects.toThrow('notOk');
  }
  changeResponse('POST', () => ({ status: 302, location: '/auth/login?passwordChanged' }));
  await BLAuthFlowApi.changePassword('Another2025', 'Third2026');
  changeResponse();

  CookieManager.clearCookies();
  const signedIn = await BLAuthFlowApi.login({ username: registration.email, password: 'Third2026' });
  expect(signedIn.status).toBe(200);
});

const emptyAnswers = [{ body: '{}' }];

test.each<[string, step: string, change: () => Partial<HttpAnswer>, isSignedIn: boolean]>([
  ['needs the new password', 'prompt=none', withoutLocation, true],
  ['gives no token at first', '/auth/oauth/token', () => emptyAnswers.pop() ?? {}, true],
  ['fails', '/auth/oauth/token', () => ({ status: 500 }), false],
])(
  'an accepted registration counts, even if the sign-in after it %s',
  async (_, step, change, isSignedIn) => {
    changeResponse(step, change);
    expect(readLoginResponse(await BLAuthFlowApi.signup(registration)) !== undefined).toBe(isSignedIn);
  },
);

test('who leaves the page during a registration isn’t signed in afterwards', async () => {
  changeResponse('prompt=none', () => {
    cancelSessionRequests();
    return {};
  });
  await expect(BLAuthFlowApi.signup(registration)).rejects.toThrow(SessionChanged);
});

test.each([
  ['AlreadyRegistered', { email: layla.email }],
  ['WeakPassword', { password: 'short' }],
  ['RegisterForm', { firstName: '' }],
] as const)('a registration fails with %s', async (reason, change) => {
  const register = () => BLAuthFlowApi.signup({ ...registration, ...change });
  await expect(register()).rejects.toThrow(AuthError[reason]);
  // Some servers tell the reason in the page's address only.
  changeResponse('/auth/register?error', () => ({ body: '<form></form>' }));
  await expect(register()).rejects.toThrow(AuthError[reason]);
});

test.each([
  ['an error in its address', 'register?error=taken', '<form></form>'],
  ['the form, shown again', 'register', '<form><input type="password"></form>'],
])('a registration is refused by %s, without words that the app knows', async (_, page, body) => {
  const server = 'http://localhost/svc/broadleaf/auth';
  changeResponse('/auth/register', ({ location }) =>
    location ? { location: `${server}/${page}` } : { body },
  );
  const registering = BLAuthFlowApi.signup({ ...registration, email: layla.email });
  await expect(registering).rejects.toThrow(AuthError.RegisterForm);
});

test('a sign-in needs an answer that names the shopper, and a renewal only the token', async () => {
  const signIn = () => openBLSession(() => BLAuthFlowApi.login(credentials));
  const nameTokenOnly = () => ({ body: '{"access_token":"next","customer_id":null}' });
  changeResponse('/auth/oauth/token', nameTokenOnly);
  await expect(signIn()).rejects.toThrow(AuthError.TokenResponseError);
  changeResponse();
  await signIn();
  startStore();
  changeResponse('/auth/oauth/token', nameTokenOnly);
  expect(await renewSession()).toMatchObject({ access_token: 'next', username: layla.email });
  expect(customerId()).toBe(layla.id);
});

test('a renewal that fails after the server has replaced the session keeps the new one', async () => {
  await openBLSession(() => BLAuthFlowApi.login(credentials));
  changeResponse('prompt=none', () => ({ cookies: ['AUTHSESSION=next; Path=/'] }));
  sandbox.shared.faults.push({ path: '/oauth/token', times: 2, delay: 0, failure: 'error' });
  await expect(renewSession()).rejects.toThrow();
  expect(await StorageService.getCookieFromDevice()).toContain('AUTHSESSION=next');
});

test('a session lives on when the phone’s HTTP library has sent a one-time code twice', async () => {
  await openBLSession(() => BLAuthFlowApi.login(credentials));
  let isSentTwice = false;
  vi.spyOn(HttpExchange, 'send').mockImplementation(async (request) => {
    if (!isSentTwice && request.url.includes('/oauth/token')) {
      isSentTwice = true;
      await send(request);
    }
    return send(request);
  });
  expect(await renewSession()).toMatchObject({ username: layla.email });
  expect(isSentTwice).toBe(true);
});

test('after a sign-out, the next sign-in has no cookies of the former shopper', async () => {
  await BLAuthFlowApi.login(credentials);
  expect(CookieManager.getCookieHeader()).not.toBe('');
  await discardSession();
  expect(CookieManager.getCookieHeader()).toBe('');
});

test('resetting a password sends an e-mail, and deletes its cookies afterwards', async () => {
  await BLAuthFlowApi.requestPasswordReset(layla.email);
  expect(sentMessages()).toMatchObject([{ to: layla.email }]);
  expect(CookieManager.getCookieHeader()).toBe('');
  changeResponse('POST', () => ({ status: 302 }));
  await expect(BLAuthFlowApi.requestPasswordReset(layla.email)).rejects.toThrow('notOk');
});

test('who signs in while the e-mail for a new password is still requested stays signed in', async () => {
  let answerReset = () => {};
  let session: Promise<unknown> | undefined;
  vi.spyOn(HttpExchange, 'send').mockImplementation(async (request) => {
    if (request.url.endsWith('/auth/oauth/token')) {
      answerReset();
      await reset;
    }
    if (request.method === 'POST' && request.url.endsWith('/auth/request-password-reset')) {
      session = openBLSession(() => BLAuthFlowApi.login(credentials));
      await new Promise<void>((resolve) => {
        answerReset = resolve;
      });
    }
    return send(request);
  });
  const reset = BLAuthFlowApi.requestPasswordReset(layla.email).catch(() => {});
  await reset;
  await session;
  expect(await renewSession()).toMatchObject({ username: layla.email });
});
