/*
 * Tests the token route through a whole sandbox: which grants are accepted, how refusals are
 * named, and how a shopper signs in and renews a session. The tests share one sandbox and so its
 * state.
 */
import { expect, test } from 'vitest';
import { countries } from '../../catalogue/countries';
import { shoppers } from '../../catalogue/shoppers';
import { createSandbox } from '../../program';

const TOKEN = 'http://localhost/svc/commerce/varnelshopscommercews/oauth/token';
const sandbox = createSandbox();
const { layla } = shoppers;

async function ask(form: Record<string, string>) {
  // URLSearchParams makes the request a form, which the route insists on. The given form is spread
  // last, so a row can replace client_id with an empty one.
  const body = new URLSearchParams({ client_id: 'app', ...form });
  const answer = await sandbox.fetch(new Request(TOKEN, { method: 'POST', body }));
  return { status: answer.status, body: await answer.json() };
}

test.each([
  [{ grant_type: 'client_credentials' }, 200, { access_token: expect.any(String) }],
  [{ grant_type: 'password', username: layla.email, password: 'guess' }, 400, 'InvalidGrantError'],
  [{ grant_type: 'refresh_token', refresh_token: 'guess' }, 400, 'InvalidGrantError'],
  [{ grant_type: 'wish' }, 400, 'UnsupportedGrantTypeError'],
  [{ grant_type: 'client_credentials', client_id: '' }, 401, 'InvalidClientError'],
])('%j is answered with %i', async (form, status, body) => {
  // A plain text in the table is short for the type of the single error expected.
  const expected = typeof body === 'string' ? { errors: [{ type: body }] } : body;
  expect(await ask(form as Record<string, string>)).toMatchObject({ status, body: expected });
});

test('a refresh token renews a shopper’s session only once', async () => {
  // The upper-case address shows that sign-in ignores case; the answer must give the address as
  // the account has it.
  const login = { grant_type: 'password', username: layla.email.toUpperCase(), password: layla.password };
  const { body } = await ask(login);
  expect(body).toMatchObject({ username: layla.email, expires_in: 3600 });
  // Both calls send the same refresh token, the one from the login.
  const renew = () => ask({ grant_type: 'refresh_token', refresh_token: body.refresh_token });
  expect(await renew()).toMatchObject({ status: 200, body: { username: layla.email } });
  expect(await renew()).toMatchObject({ status: 400 });
});

test('a shopper may sign in with the mobile number', async () => {
  const username = `+${countries[layla.country].dialling} ${layla.mobile.number}`;
  const answer = await ask({ grant_type: 'password', username, password: layla.password });
  expect(answer.body).toMatchObject({ username: layla.email });
});
