import type { Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { tokensOf } from '../hybris/tokens';
import { refuse } from './refuse';

const ANONYMOUS = 'anonymous';
const SECRET = 'harbour_lanterns';

/** A page cannot keep a secret: what it leaves out is added here. */
function isAnonymousClient(authorisation = ''): boolean {
  const [id, secret] = atob(authorisation.replace(/^Basic /, '')).split(':');
  return id === ANONYMOUS && (secret === '' || secret === SECRET);
}

/** Tokens of the authorisation server. */
export function authRoutes(app: Hono<SandboxEnv>): void {
  app.post('/auth/oauth/token', (c) => {
    if (c.req.query('grant_type') !== 'client_credentials') return refuse(c, 400, 'unsupported_grant_type');
    if (!isAnonymousClient(c.req.header('authorization'))) return refuse(c, 401, 'invalid_client');
    const { access_token, expires_in } = tokensOf(c.var.world).issue();
    return c.json({ access_token, token_type: 'bearer', expires_in, scope: 'ANONYMOUS' });
  });
}
