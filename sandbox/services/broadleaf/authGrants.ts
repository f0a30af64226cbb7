import type { Context } from 'hono';
import type { SandboxEnv } from '../../service';
import { worldState } from '../../world';
import { type Account, findAccount } from '../hybris/accounts';
import { tokensOf } from '../hybris/tokens';
import type { Provider } from '../social/socialTokens';
import { refuse } from './refuse';

const MINUTE = 60_000;

interface Grant {
  uid: string;
  clientId: string;
  redirectUri?: string;
  provider?: Provider;
  expiresAt: number;
}

const grantsOf = worldState('grants', () => new Map<string, Grant>());

/** A code that buys one token, within a minute, for the client that asked for it. */
export function issueGrant(c: Context<SandboxEnv>, grant: Omit<Grant, 'expiresAt'>): string {
  const code = crypto.randomUUID();
  grantsOf(c.var.world).set(code, { ...grant, expiresAt: Date.now() + MINUTE });
  return code;
}

function redeem(c: Context<SandboxEnv>, code = ''): Grant | undefined {
  const grants = grantsOf(c.var.world);
  const grant = grants.get(code);
  grants.delete(code);
  return grant && grant.expiresAt > Date.now() ? grant : undefined;
}

export type Form = Partial<Record<string, string>>;

function tokenAnswer(c: Context<SandboxEnv>, account: Account, provider?: Provider) {
  const { access_token, expires_in } = tokensOf(c.var.world).issue(account.email);
  return c.json({
    access_token,
    token_type: 'bearer',
    expires_in,
    scope: 'USER CUSTOMER_USER CUSTOMER',
    customer_id: account.id,
    user_id: account.id,
    user_name: account.email,
    email_address: account.email,
    full_name: `${account.firstName} ${account.lastName}`,
    tenant_id: 'VARNEL',
    customer_segment_ids: account.groups,
    isSocialLogin: String(provider !== undefined),
    oauth2Provider: provider ?? '',
  });
}

/** Exchanges a code or a social sign-in's one-time token for an access token. */
export function tokenFor(c: Context<SandboxEnv>, form: Form) {
  const { grant_type, code, token, username, redirect_uri, client_id } = form;
  const isSocial = grant_type === 'facebook' || grant_type === 'apple';
  if (grant_type !== 'authorization_code' && !isSocial) return refuse(c, 400, 'unsupported_grant_type');
  const grant = redeem(c, isSocial ? token : code);
  const account = findAccount(c.var.world, grant?.uid);
  const isMeant =
    grant?.clientId === client_id &&
    (isSocial
      ? grant?.provider === grant_type && account === findAccount(c.var.world, username)
      : grant?.redirectUri === redirect_uri);
  return account && isMeant ? tokenAnswer(c, account, grant?.provider) : refuse(c, 400, 'invalid_grant');
}
