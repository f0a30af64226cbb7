import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from '../../service';
import { hasRefusedToken } from '../hybris/access';
import { refuse } from './refuse';

/** Open pages need no token, but a wrong one is refused everywhere. */
export const checkToken: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  hasRefusedToken(c) ? refuse(c, 401, 'TOKEN_INVALID', 'The access token has expired') : next();

/** For calls that depend on which shop asks. */
export const needsContext: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  try {
    const { tenantId } = JSON.parse(c.req.header('x-context-request') ?? '');
    if (tenantId) return next();
  } catch {
    // Falls through to the refusal.
  }
  return refuse(c, 400, 'CONTEXT_MISSING', 'X-Context-Request names no tenant');
};
