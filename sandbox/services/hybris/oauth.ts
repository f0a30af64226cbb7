/*
 * Issues tokens for guests and shoppers. The route checks content type, client id and grant type
 * in that order, then checkGrant decides for whom the token is, and the world's token store issues
 * it.
 */
import type { Context, Hono } from 'hono';
import { findAccount } from '../../people/accounts';
import { tokensOf } from '../../people/tokens';
import type { SandboxEnv } from '../../service';
import { isSessionSwitchOn } from '../caller';
import { refuse } from './refuse';

const FORM = 'application/x-www-form-urlencoded';

type Form = Record<string, string | undefined>;

/** The token's shopper: an e-mail address, "" for a guest, or undefined when refused. */
function checkGrant(c: Context<SandboxEnv>, { grant_type, username, password, refresh_token = '' }: Form) {
  const { world } = c.var;
  if (grant_type === 'client_credentials') return '';
  if (grant_type === 'password') {
    const shopper = findAccount(world, username);
    // Gives the account's own e-mail address, also when the shopper signed in with a mobile
    // number.
    return shopper && shopper.password === password ? shopper.email : undefined;
  }
  // Only refresh_token gets this far, as the route turns other grant types away. The switch is
  // read before redeem, so a refusal by it does not use up the token.
  if (isSessionSwitchOn(world, 'refuseRefresh')) return undefined;
  // The account may have been deleted since, on another phone.
  return findAccount(world, tokensOf(world).redeem(refresh_token))?.email;
}

export function oauthRoutes(app: Hono<SandboxEnv>): void {
  app.post('/oauth/token', async (c) => {
    if (!c.req.header('content-type')?.startsWith(FORM)) {
      return refuse(c, 400, 'InvalidRequestError', `Expected ${FORM}`);
    }
    const form = (await c.req.parseBody()) as Form;
    if (!form.client_id) return refuse(c, 401, 'InvalidClientError', 'Unknown client');
    if (!['client_credentials', 'password', 'refresh_token'].includes(form.grant_type ?? '')) {
      return refuse(c, 400, 'UnsupportedGrantTypeError', `Unsupported grant type: ${form.grant_type}`);
    }
    const uid = checkGrant(c, form);
    // Compares with undefined because a guest's empty string is a valid result. Further down, uid
    // || undefined leaves username out of a guest's answer.
    if (uid === undefined) return refuse(c, 400, 'InvalidGrantError', 'Bad credentials');

    const { access_token, refresh_token, expires_in } = tokensOf(c.var.world).issue(uid || undefined);
    return c.json({
      access_token,
      refresh_token,
      expires_in,
      username: uid || undefined,
    });
  });
}
