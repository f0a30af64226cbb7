/*
 * Tests the sign-in of the Broadleaf service from outside, by requests to a whole sandbox. The
 * helper call plays the browser: it sends the cookies collected so far, keeps new ones and hands
 * back redirects for the test to inspect. A test therefore has to call authorise before signIn,
 * because that first answer brings the session and the form token.
 */
import { beforeEach, expect, test } from 'vitest';
import { shoppers } from '../../catalogue/shoppers';
import { createSandbox, type Sandbox } from '../../program';

const HOST = 'http://localhost/svc/broadleaf';
const CLIENT = { client_id: 'zentokw-app', redirect_uri: `${HOST}/done` };
const AUTHORISE = { ...CLIENT, response_type: 'code', state: 'mine' };
const { layla, unverifiedEmail } = shoppers;

let sandbox: Sandbox;
let cookies: Map<string, string>;

// A new sandbox and an empty cookie jar keep sessions and used codes from reaching the next test.
beforeEach(() => {
  sandbox = createSandbox();
  cookies = new Map();
});

/** Calls like a browser, with cookies, but returns redirects instead of following them. */
async function call(path: string, form?: Record<string, string>) {
  const cookie = [...cookies].map(([name, value]) => `${name}=${value}`).join('; ');
  const address = path.startsWith('http') ? path : `${HOST}/${path}`;
  // Without a form the body stays undefined, as a GET request may not have one.
  const body = form && new URLSearchParams(form);
  const answer = await sandbox.fetch(
    new Request(address, { method: form ? 'POST' : 'GET', headers: { cookie }, body }),
  );
  for (const line of answer.headers.getSetCookie()) {
    // Takes name and value and drops attributes such as expiry, so a cookie stays in the jar until
    // another value replaces it.
    const [, name, value] = /^([^=]+)=([^;]*)/.exec(line)!;
    cookies.set(name, value);
  }
  // An answer without a redirect gives an empty location and an empty query, not an error.
  const location = answer.headers.get('location') ?? '';
  return { status: answer.status, location, query: new URLSearchParams(location.split('?')[1]), answer };
}

const authorise = (more = {}) =>
  call(`auth/oauth/authorize?${new URLSearchParams({ ...AUTHORISE, ...more })}`);
/**
 * Read at the time of the call, so it is the token of the latest answer.
 */
const formToken = () => ({ _csrf: cookies.get('XSRF-TOKEN') ?? '' });
const signIn = ({ email: username, password } = layla) =>
  call('auth/login', { username, password, ...formToken(), client_id: CLIENT.client_id });

test('a shopper signs in by forms and redirects, and each code is exchanged for one token only', async () => {
  expect(await authorise()).toMatchObject({ status: 302, location: `${HOST}/auth/login` });
  const { location } = await signIn();
  const { query } = await call(location);
  expect(query.get('state')).toBe('mine');

  const buy = (more = {}) =>
    call('auth/oauth/token', {
      grant_type: 'authorization_code',
      code: query.get('code')!,
      ...CLIENT,
      ...more,
    });
  expect(await (await buy()).answer.json()).toMatchObject({ customer_id: layla.id, isSocialLogin: 'false' });
  // The same code a second time is refused, although nothing else in the call has changed.
  expect(await buy()).toMatchObject({ status: 400 });

  // The session answers a silent request, but only for the client that asked.
  const silent = await authorise({ prompt: 'none' });
  // The code is new and unused, so the refusal can only come from the other client id.
  expect(await buy({ code: silent.query.get('code'), client_id: 'zentobh-app' })).toMatchObject({
    status: 400,
  });
  await call('auth/logout');
  expect((await authorise({ prompt: 'none' })).query.get('error')).toBe('login_required');
});

test('a sign-in form is refused without its own token and session', async () => {
  await authorise();
  // A copy, because the next line changes the jar and the second case needs the first cookies
  // again.
  const jar = new Map(cookies);
  cookies.set('XSRF-TOKEN', 'another');
  // The form has the right token but the cookie another: the two must agree.
  expect((await call('auth/login', { ...layla, _csrf: jar.get('XSRF-TOKEN')! } as never)).status).toBe(403);
  // Now token and cookie agree, and only the session is unknown.
  cookies = new Map(jar).set('AUTHSESSION', 'another');
  expect((await signIn()).status).toBe(403);
});

test.each([
  ['login.error.bad-credentials', { ...layla, password: 'guess' }],
  ['login.error.user-inactive', unverifiedEmail],
])('a shopper who may not sign in is sent back with the reason "%s"', async (error, shopper) => {
  await authorise();
  expect((await signIn(shopper)).query.get('error')).toBe(error);
});

// Neither call gets a redirect, not even one with an error: both are answered with 400 directly.
test('a sign-in that would send its code to another address is refused', async () => {
  expect((await authorise({ redirect_uri: 'https://elsewhere.example/' })).status).toBe(400);
  expect((await authorise({ client_id: '' })).status).toBe(400);
});
