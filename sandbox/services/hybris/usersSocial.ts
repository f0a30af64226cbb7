/*
 * Signs shoppers in with a token of Facebook or Apple. The two routes differ in where they read
 * the client and the token, a form for Facebook, query and headers for Apple. They then meet in
 * signIn, which looks up the identity, finds or adds the account and hands it to tokensFor.
 */
import type { Context, Hono } from 'hono';
import { addAccount, findAccount } from '../../people/accounts';
import { type Provider, socialTokensOf } from '../../people/socialIdentities';
import type { SandboxEnv } from '../../service';
import { countryOf, formOf } from './calls';
import { refuse } from './refuse';
import { tokensFor, USERS } from './users';

/** The first sign-in with another service's account makes one here. */
function signIn(c: Context<SandboxEnv>, provider: Provider, token?: string) {
  const identity = socialTokensOf(c.var.world).find(provider, token);
  if (!identity) return refuse(c, 401, 'FacebookOAuthError', 'The token is not valid');
  if (!identity.email) return refuse(c, 400, 'ValidationError', 'facebook.login.email.missing');
  const { email, firstName, lastName } = identity;
  const person = { email, firstName, lastName, password: crypto.randomUUID(), signIn: provider };
  // Accounts are matched by email alone, so an existing one is used as it is, and the details
  // gathered above serve only a new account.
  const account =
    findAccount(c.var.world, email) ?? addAccount(c.var.world, { ...person, country: countryOf(c) });
  return tokensFor(c, account);
}

export function socialRoutes(app: Hono<SandboxEnv>): void {
  app.post(`${USERS}/loginFacebook`, async (c) => {
    const { client_id, facebook_token } = await formOf(c);
    if (!client_id) return refuse(c, 401, 'InvalidClientError', 'Unknown client');
    return signIn(c, 'facebook', facebook_token);
  });
  app.post(`${USERS}/loginApple`, (c) => {
    if (!c.req.query('client_id')) return refuse(c, 401, 'InvalidClientError', 'Unknown client');
    // Only its presence matters here; the identity is found by identity_token.
    if (!c.req.header('authorization_code')) return refuse(c, 400, 'ValidationError', 'The code is missing');
    return signIn(c, 'apple', c.req.header('identity_token'));
  });
}
