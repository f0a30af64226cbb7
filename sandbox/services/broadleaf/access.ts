import type { Context, MiddlewareHandler } from 'hono';
import type { Language } from '../../catalogue/types';
import type { SandboxEnv } from '../../service';
import { hasRefusedToken } from '../caller';
import { refuse } from './refuse';

/** Open pages need no token, but a wrong one is refused everywhere. */
export const checkToken: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  hasRefusedToken(c) ? refuse(c, 401, 'TOKEN_INVALID', 'The access token has expired') : next();

interface ShopContext {
  applicationId?: string;
  tenantId?: string;
}

/** Shop data in the call's header. */
function contextOf(c: Context<SandboxEnv>): ShopContext {
  try {
    return JSON.parse(c.req.header('x-context-request') ?? '{}');
  } catch {
    return {};
  }
}

/** An application is one brand's shop in a country: "zento-kw". */
export const applicationOf = (c: Context<SandboxEnv>): string => String(contextOf(c).applicationId ?? '');

/** Refuses calls without the shop's data. */
export const needsContext: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  contextOf(c).tenantId ? next() : refuse(c, 400, 'CONTEXT_MISSING', 'X-Context-Request names no tenant');

/** The language that the address names. Calls about prices name it in their context. */
export const languageOf = (c: Context<SandboxEnv>): Language => (c.req.query('lang') === 'ar' ? 'ar' : 'en');
