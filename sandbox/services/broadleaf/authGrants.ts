/*
 * Redeems a grant for an access token and answers with the token and the shopper's details. Codes
 * from the authorise route and tokens from social sign-in are grants from the same store, so one
 * path serves both and only the checks differ. A grant counts only for the client that it was
 * issued to.
 */
import type { Context } from 'hono';
import { type Account, findAccount } from '../../people/accounts';
import { redeemGrant } from '../../people/grants';
import type { Provider } from '../../people/socialIdentities';
import { tokensOf } from '../../people/tokens';
import type { SandboxEnv } from '../../service';
import { countryOfClient } from './authSocial';
import { refuse } from './refuse';

export type Form = Partial<Record<string, string>>;

function tokenAnswer(c: Context<SandboxEnv>, account: Account, { client_id }: Form, provider?: Provider) {
  // The country follows the client, not the account: `zentokw-app` issues a token for `kw`.
  const { access_token, expires_in } = tokensOf(c.var.world).issue(account.email, countryOfClient(client_id));
  return c.json({
    access_token,
    expires_in,
    customer_id: account.id,
    user_id: account.id,
    user_name: account.email,
    email_address: account.email,
    full_name: `${account.firstName} ${account.lastName}`,
    tenant_id: 'VARNEL',
    customer_segment_ids: ['registered', ...account.groups],
    isSocialLogin: String(provider !== undefined),
    oauth2Provider: provider ?? '',
  });
}

/** Exchanges a code or a social sign-in's one-time token for an access token. */
export function tokenFor(c: Context<SandboxEnv>, form: Form) {
  const { grant_type, code, token, username, redirect_uri, client_id } = form;
  // The grant type doubles as the provider's name, which is compared with the grant's own provider
  // below.
  const isSocial = grant_type === 'facebook' || grant_type === 'apple';
  if (grant_type !== 'authorization_code' && !isSocial) return refuse(c, 400, 'unsupported_grant_type');
  const grant = redeemGrant(c.var.world, isSocial ? token : code);
  const account = findAccount(c.var.world, grant?.uid);
  // A social token must come from the named provider, and the username must lead to the same
  // account as the grant. A code must come with the redirect address that it was issued for.
  const isMeant =
    grant?.clientId === client_id &&
    (isSocial
      ? grant?.provider === grant_type && account === findAccount(c.var.world, username)
      : grant?.redirectUri === redirect_uri);
  return account && isMeant
    ? tokenAnswer(c, account, form, grant?.provider)
    : refuse(c, 400, 'invalid_grant');
}
