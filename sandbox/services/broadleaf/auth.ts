/*
 * Signs shoppers in through redirects and form posts, and hands out access tokens. An authorise
 * request answers at once with a code when the session has a uid; otherwise it stores its own
 * address as `pending` in a new session and sends the browser to the login page. A good login
 * replaces that session with one that has a uid and returns to the pending address, where the same
 * authorise request now gets its code. The token route then trades the code, or the anonymous
 * client's credentials, for an access token. Social sign-in, registration and password routes join
 * the same app.
 */
import type { Context, Hono } from 'hono';
import { findAccount } from '../../people/accounts';
import { issueGrant } from '../../people/grants';
import { tokensOf } from '../../people/tokens';
import type { SandboxEnv } from '../../service';
import { isSessionSwitchOn } from '../caller';
import { type Form, tokenFor } from './authGrants';
import { page, serverOf } from './authPages';
import { passwordRoutes } from './authPasswords';
import { registrationRoutes } from './authRegistration';
import { endSession, giveFormToken, hasFormToken, sessionOf, startSession } from './authSession';
import { socialLoginRoutes } from './authSocial';
import { refuse } from './refuse';

const ANONYMOUS = 'anonymous';
const SECRET = 'harbour_lanterns';

/** The anonymous client may leave out its secret, which a web page can't keep. */
function isAnonymousClient(authorisation = ''): boolean {
  // Without a header the id is empty text and the client is refused. `anonymous:` gives an empty
  // secret and passes, but `anonymous` without the colon leaves the secret undefined and fails.
  const [id, secret] = atob(authorisation.replace(/^Basic /, '')).split(':');
  return id === ANONYMOUS && (secret === '' || secret === SECRET);
}

/** Tells whether the client id has the form of a shop's, such as "zentokw-app". */
const isClient = (id = ''): boolean => /^[a-z]+-app$/.test(id);

const withQuery = (address: string, fields: Record<string, string>): string =>
  `${address}?${new URLSearchParams(fields)}`;

function authorise(c: Context<SandboxEnv>) {
  const { client_id = '', redirect_uri = '', response_type, state, prompt } = c.req.query();
  // Another site's address would receive the shopper's code.
  if (!isClient(client_id) || !redirect_uri.startsWith(`${serverOf(c)}/`)) {
    return refuse(c, 400, 'invalid_request');
  }
  // From here on, errors travel to the client's own address as well, and `state` goes back
  // unchanged if one was sent.
  const answer = (fields: Record<string, string>) =>
    c.redirect(withQuery(redirect_uri, { ...fields, ...(state && { state }) }));
  if (response_type !== 'code') return answer({ error: 'unsupported_response_type' });

  const session = sessionOf(c);
  // With the switch on, a silent request (`prompt=none`) ends in `login_required` even for a
  // signed-in shopper, while a request without that prompt still gets its code.
  const isRefused = isSessionSwitchOn(c.var.world, 'refuseRefresh') && prompt === 'none';
  if (session?.uid && !isRefused) {
    const { uid, provider } = session;
    return answer({
      code: issueGrant(c.var.world, { uid, provider, clientId: client_id, redirectUri: redirect_uri }),
    });
  }
  if (prompt === 'none') return answer({ error: 'login_required' });
  // The full address with its query has to be kept, because after the login this handler runs
  // again from the start.
  startSession(c, { pending: c.req.url });
  giveFormToken(c);
  return c.redirect(`${serverOf(c)}/auth/login`);
}

async function login(c: Context<SandboxEnv>) {
  const form = (await c.req.parseBody()) as Form;
  const session = sessionOf(c);
  if (!session?.pending || !hasFormToken(c, form)) return refuse(c, 403, 'invalid_csrf');
  const account = findAccount(c.var.world, form.username);
  const fail = (error: string) => c.redirect(withQuery(`${serverOf(c)}/auth/login`, { error }));
  if (!account || account.password !== form.password) return fail('login.error.bad-credentials');
  if (!account.account.emailVerified) return fail('login.error.user-inactive');
  // The new session holds only the uid; the pending address comes from the old one, read above.
  startSession(c, { uid: account.email });
  return c.redirect(session.pending);
}

/** The Broadleaf authorisation server: sign-in by forms and redirects, as a browser goes through it. */
export function authRoutes(app: Hono<SandboxEnv>): void {
  app.get('/auth/oauth/authorize', authorise);
  app.get('/auth/login', (c) => (sessionOf(c) ? page(c, 'Sign in') : refuse(c, 403, 'no_session')));
  app.post('/auth/login', login);
  app.get('/auth/logout', (c) => {
    endSession(c);
    return c.redirect(`${serverOf(c)}/auth/login`);
  });

  app.post('/auth/oauth/token', async (c) => {
    if (c.req.query('grant_type') !== 'client_credentials') {
      return tokenFor(c, (await c.req.parseBody()) as Form);
    }
    if (!isAnonymousClient(c.req.header('authorization'))) return refuse(c, 401, 'invalid_client');
    // Issued without an e-mail address or a country, unlike the tokens of `tokenFor`, and so
    // answered without customer fields.
    const { access_token, expires_in } = tokensOf(c.var.world).issue();
    return c.json({ access_token, expires_in });
  });

  socialLoginRoutes(app);
  registrationRoutes(app);
  passwordRoutes(app);
}
