/*
 * Signs a shopper in with a token from Facebook or Apple, and creates the account if there is none
 * for the address. The token leads to an identity, which must agree with the username in the
 * query. The answer holds a grant, not an access token: the client trades it at the token route,
 * where `tokenFor` compares client, provider and username with it. A session starts as well, so a
 * later authorise request finds the shopper signed in.
 */
import type { Hono } from 'hono';
import type { CountryCode } from '../../catalogue/concepts';
import { addAccount, findAccount } from '../../people/accounts';
import { issueGrant } from '../../people/grants';
import { type Provider, socialTokensOf } from '../../people/socialIdentities';
import type { SandboxEnv } from '../../service';
import type { Form } from './authGrants';
import { startSession } from './authSession';
import { refuse } from './refuse';

/** "zentokw-app" is Zento's client in Kuwait. */
export const countryOfClient = (clientId = ''): CountryCode =>
  clientId.replace(/-app$/, '').slice(-2) as CountryCode;

/** Exchanges a Facebook or Apple token for one that leads to an access token. */
export function socialLoginRoutes(app: Hono<SandboxEnv>): void {
  app.post('/auth/social/login/:provider{facebook|apple}', async (c) => {
    const provider = c.req.param('provider') as Provider;
    const { client_id: clientId = '', username = '' } = c.req.query();
    const form = (await c.req.parseBody()) as Form;
    // Apple's token arrives in a field of its own name.
    const token = provider === 'apple' ? form.identity_token : form.token;
    const identity = socialTokensOf(c.var.world).find(provider, token);
    if (form.registration_id !== provider || !identity) return refuse(c, 401, 'invalid_token');
    if (identity.email.toLowerCase() !== username.toLowerCase()) return refuse(c, 400, 'wrong_user');
    const { email, firstName, lastName } = identity;
    // An existing account is reused even if it was registered with a password.
    const account =
      findAccount(c.var.world, email) ??
      addAccount(c.var.world, {
        email,
        firstName,
        lastName,
        password: crypto.randomUUID(),
        signIn: provider,
        country: countryOfClient(clientId),
      });
    startSession(c, { uid: account.email, provider });
    return c.json({ token: issueGrant(c.var.world, { uid: account.email, clientId, provider }) });
  });
}
