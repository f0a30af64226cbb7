/*
 * Checks what the session makes of refusals that servers write in many ways. A refused renewal has
 * to turn the start into one of a guest, and a refused password has to be called wrong, but a
 * fault, a limit or a closed shop must not sign the shopper out. The tests for a start sign in
 * normally, take a new store and only then call refuseWith, which would refuse that sign-in too.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { HttpExchange } from '@/platform/HttpExchange';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { failures } from './forms/failures';

const { email, password } = shoppers.layla;

/**
 * With a location it is a redirect; a missing body counts as empty.
 */
interface Refusal {
  status: number;
  body?: string;
  location?: string;
}

const SIGN_IN_PAGE = '<!doctype html><html><form><input name="password" type="password"></form></html>';
const signInPage = (query: string): Refusal => ({
  status: 302,
  location: `http://localhost/svc/broadleaf/auth/login${query}`,
});

/**
 * Serves both the renewal of a session and the sign-in by password, so each entry must make sense
 * for both.
 */
const REFUSALS: [name: string, Refusal][] = [
  ['status 401 alone', { status: 401 }],
  ['status 400 alone', { status: 400 }],
  ['a text', { status: 401, body: 'Unauthorized' }],
  ['a page', { status: 400, body: '<!doctype html><html><h1>Bad Request</h1></html>' }],
  ['JSON with keys of its own', { status: 400, body: '{"code":17,"detail":"no"}' }],
  ['a redirect to the sign-in page', signInPage('')],
  ['a redirect that names an error', signInPage('?error')],
  ['a redirect that gives a reason', signInPage('?errorCode=login.error.bad-credentials')],
];

/** The server refuses a renewal or a password in this way, and gives everything else. */
function refuseWith({ status, body = '', location }: Refusal): void {
  // Two ways to the server are replaced. HttpExchange hands over the redirect itself, with status
  // and location, while fetch shows only the page at its end.
  const { send } = HttpExchange;
  vi.spyOn(HttpExchange, 'send').mockImplementation(async (request) =>
    /prompt=none|username=/.test(request.url + request.body)
      ? { status, body, location, cookies: [] }
      : send(request),
  );
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    // A body can be read only once. The clone leaves the request whole for the ordinary fetch.
    const isRefused = /grant_type=(refresh_token|password)/.test(await request.clone().text());
    if (!isRefused) return fetch(request);
    // Phones and browsers follow redirects by themselves.
    const type = { headers: { 'content-type': 'text/html' } };
    // A response without a status has 200, so a followed redirect looks like a success that brings
    // a page. The closed shop brings its own body, the others the sign-in page.
    return location ? new Response(body || SIGN_IN_PAGE, type) : new Response(body, { status });
  };
}

beforeEach(async () => {
  await StorageService.userTokenClear();
  await StorageService.setCookieOnDevice('');
  await I18nService.init();
  startStore();
});

afterEach(() => {
  vi.restoreAllMocks();
});

/**
 * Kept out of REFUSALS, because that list is also used for wrong passwords.
 */
const GONE: Refusal = { status: 404, body: '{"errors":[{"type":"UnknownIdentifierError"}]}' };

test.each([...REFUSALS, ['an account that is gone', GONE] as const])(
  'a start whose session is refused by %s goes on as a guest',
  async (_, refusal) => {
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    // A new store stands for a new start: the session has to come from the storage.
    startStore();
    refuseWith(refusal);
    expect(await AuthService.restore()).toMatchObject({ status: true });
    expect(await StorageService.isLoggedInUser()).toBe(false);
  },
);

// The first case carries the sign-in page with status 503, so the page alone must not count as a
// refusal.
test.each<[string, Refusal]>([
  ['a fault of the server', { status: 503, body: SIGN_IN_PAGE }],
  ['too many calls', { status: 429 }],
  ['a firewall’s page', { status: 403, body: '<html>Blocked</html>' }],
  [
    'a redirect to the notice of a closed shop',
    { status: 302, location: 'http://localhost/svc/broadleaf/closed.html', body: '<html>Back soon</html>' },
  ],
])('%s signs nobody out', async (_, reply) => {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  startStore();
  refuseWith(reply);
  // The start reports a failure here, but the stored session stays for a later try.
  expect(await AuthService.restore()).toMatchObject({ status: false });
  expect(await StorageService.isLoggedInUser()).toBe(true);
});

test.each(REFUSALS)('a password that is refused by %s is called wrong', async (_, refusal) => {
  refuseWith(refusal);
  // Turns the rejection into a value, from which the text is made below.
  const error = await AuthService.signInWithPassword(email, 'guess').catch((reason) => reason);
  const text = isHybris ? 'wrongCredentialsErrorMessage' : 'authErrorWrongCredentials';
  expect(failures.signInText(error)).toBe(I18nService.t(`myAccount:${text}`));
});
