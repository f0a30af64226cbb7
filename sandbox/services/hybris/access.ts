import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from '../../service';
import { hasRefusedToken, shopperOf, tokenOf } from '../caller';
import { refuse } from './refuse';

/** Open pages need no token, but a wrong one is refused everywhere. */
export const checkToken: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  hasRefusedToken(c) ? refuse(c, 401, 'InvalidTokenError', 'Access token expired') : next();

/** Allows guests too, for example to keep a cart. Nobody can act under another name. */
export const needsToken: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (!tokenOf(c)) return refuse(c, 401, 'UnauthorizedError', 'Full authentication is required');
  const userId = c.req.param('userId') ?? 'anonymous';
  return userId === 'anonymous' ? next() : needsShopper(c, next);
};

/** Paths with a `:userId` accept only the shopper's own id, or "current". */
export const needsShopper: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const shopper = shopperOf(c);
  if (!shopper) return refuse(c, 401, 'UnauthorizedError', 'Full authentication is required');
  const userId = c.req.param('userId') ?? 'current';
  return userId === 'current' || userId === shopper.email ? next() : refuse(c, 403, 'ForbiddenError');
};
