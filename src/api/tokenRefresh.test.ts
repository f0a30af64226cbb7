import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { ApiClientError } from './ApiClientError';
import { type AuthHelper, signInSession } from './AuthHelper';
import { CommerceClient } from './CommerceClient';

const TOKEN_PATH = isHybris ? '/varnelshopscommercews/oauth/token' : '/auth/oauth/token';
const CALLS = ['tillo', 'korvi', 'razzel'].map((name) => `v2/zentoae/en/concepts/${name}/getDeliveryInfo`);

const load = () => Promise.allSettled(CALLS.map((url) => CommerceClient.get(url)));
const outcomes = async () => (await load()).map(({ status }) => status);

/** Calls that reached the back end since the last look: the requested concept, or "token". */
function takeCalls(): string[] {
  const requests = sandbox.shared.requests.splice(0);
  return requests.map(({ path, status }) =>
    path === TOKEN_PATH ? 'token' : `${path.split('/').at(-2)} ${status}`,
  );
}

function expireTokens(): void {
  const { switches } = sandbox.shared.settingsOf('commerce');
  switches.expireTokens = 'on';
}

/** A registered shopper whose token is refused, and who renews it as the test wants. */
function registeredSession(renewSession: AuthHelper['renewSession']): AuthHelper {
  const session = {
    getAccessToken: async () => 'expired',
    isLoggedUser: async () => true,
    forgetGuestToken: async () => {},
    loginGuest: vi.fn(),
    renewSession: vi.fn(renewSession),
    endRefusedSession: vi.fn(),
  };
  signInSession.provide(session);
  return session;
}

beforeEach(() => {
  startStore();
});

afterEach(() => {
  signInSession.provide(undefined);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('calls whose token has expired renew it once and are sent again in their order', async () => {
  expect(await outcomes()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
  expect(takeCalls()).toEqual(['token', 'tillo 200', 'korvi 200', 'razzel 200']);

  for (let time = 0; time < 2; time++) {
    expireTokens();
    expect(await outcomes()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
    expect(takeCalls()).toEqual([
      ...['tillo 401', 'korvi 401', 'razzel 401'],
      'token',
      ...['tillo 200', 'korvi 200', 'razzel 200'],
    ]);
    sandbox.shared.settingsOf('commerce').switches.expireTokens = 'off';
    await CommerceClient.get(CALLS[0]);
    takeCalls();
  }
});

test.each([
  ['is refused', async () => Promise.reject(new ApiClientError('', { statusCode: 400 })), true],
  ['returns a guest’s token', async () => ({ access_token: 'any', user_type: 'guest' as const }), true],
  ['has no connection', async () => Promise.reject(new ApiClientError('', { statusCode: 0 })), false],
  [
    'gets a firewall’s page',
    async () => Promise.reject(new ApiClientError('', { statusCode: 403, original: '<html>' })),
    false,
  ],
  ['never ends', () => new Promise<never>(() => {}), false],
])(
  'a token renewal that %s fails every waiting request, and the next requests work',
  async (_, renew, isRefused) => {
    vi.useFakeTimers({ shouldAdvanceTime: true });
    const session = registeredSession(renew);

    const waiting = load();
    await vi.advanceTimersByTimeAsync(31_000);
    for (const outcome of await waiting) {
      // Status 401 only when the shopper's session was refused.
      const statusCode = isRefused ? 401 : 0;
      expect(outcome).toMatchObject({ status: 'rejected', reason: { details: { statusCode } } });
    }
    expect(session.renewSession).toHaveBeenCalledOnce();
    expect(session.endRefusedSession).toHaveBeenCalledTimes(isRefused ? 1 : 0);

    signInSession.provide(undefined);
    expect(await outcomes()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
  },
);

test('an expired token is renewed whatever the back end calls it', async () => {
  await load();
  reword('InvalidTokenError', 'token_expired');
  expireTokens();
  expect(await outcomes()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
});

test('calls count as unanswered when the response to a guest’s renewal has no token', async () => {
  await load();
  expireTokens();
  answerWith('/oauth/token', {});
  for (const outcome of await load())
    expect(outcome).toMatchObject({ reason: { details: { statusCode: 0 } } });
});

test('a call that is led to the sign-in page gets a new token', async () => {
  await load();
  expireTokens();
  const { fetch } = sandbox;
  const signInPage = () =>
    new Response('<html><input type="password">', { headers: { 'content-type': 'text/html' } });
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    return answer.status === 401 ? signInPage() : answer;
  };
  expect(await outcomes()).toEqual(['fulfilled', 'fulfilled', 'fulfilled']);
});

test('a call whose new token is refused too fails without another renewal', async () => {
  const session = registeredSession(async () => ({
    access_token: 'also expired',
    user_type: 'registered' as const,
  }));
  await expect(CommerceClient.get(CALLS[0])).rejects.toMatchObject({ details: { statusCode: 401 } });
  expect(takeCalls()).toEqual(['tillo 401', 'tillo 401']);
  expect(session.renewSession).toHaveBeenCalledOnce();
});

test('a request refused after the token was renewed is sent again with the new token', async () => {
  const guest = await signInSession.current()?.getAccessToken();
  const session = registeredSession(vi.fn());
  const getAccessToken = vi.fn(async () => guest).mockResolvedValueOnce('expired');
  signInSession.provide({ ...session, getAccessToken });
  await CommerceClient.get(CALLS[0]);
  expect(takeCalls()).toEqual(['token', 'tillo 401', 'tillo 200']);
  expect(session.renewSession).not.toHaveBeenCalled();
});
