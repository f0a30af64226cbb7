import type { Context, MiddlewareHandler } from 'hono';
import { off, type SandboxEnv } from '../../service';
import { type World, worldState } from '../../world';
import { type Account, findAccount } from './accounts';
import { refuse } from './refuse';
import { type AccessToken, tokensOf } from './tokens';

export const sessionSwitches = [
  off('expireTokens', 'Expire all tokens now'),
  off('refuseRefresh', 'Refuse to renew tokens'),
  off('refuseCountry', 'Refuse this country'),
];

/** They stand with the commerce gateway, and hold for whatever takes its tokens. */
export const isSessionSwitchOn = (world: World, key: string): boolean =>
  world.settingsOf('commerce').switches[key] === 'on';

const expiry = worldState('expiry', () => ({ isDone: false }));

/** Turning the switch on ends the tokens of that moment, not those that are given afterwards. */
function expireOnce(world: World): void {
  const state = expiry(world);
  const isOn = isSessionSwitchOn(world, 'expireTokens');
  if (isOn && !state.isDone) tokensOf(world).expireAll();
  state.isDone = isOn;
}

const tokenText = (c: Context<SandboxEnv>): string | undefined =>
  c.req.header('access_token') ?? c.req.header('authorization')?.match(/^Bearer (.+)$/)?.[1];

const tokenOf = (c: Context<SandboxEnv>): AccessToken | undefined =>
  tokensOf(c.var.world).find(tokenText(c) ?? '');

/** The signed-in shopper of a call; nobody for a guest. */
export const shopperOf = (c: Context<SandboxEnv>): Account | undefined =>
  findAccount(c.var.world, tokenOf(c)?.uid);

export function hasRefusedToken(c: Context<SandboxEnv>): boolean {
  expireOnce(c.var.world);
  return tokenText(c) !== undefined && !tokenOf(c);
}

/** Open pages need no token, but a wrong one is refused everywhere. */
export const checkToken: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  hasRefusedToken(c) ? refuse(c, 401, 'InvalidTokenError', 'Access token expired') : next();

/** For what a guest may do too, such as keeping a cart. */
export const needsToken: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  tokenOf(c) ? next() : refuse(c, 401, 'UnauthorizedError', 'Full authentication is required');

/** For paths with a `:userId`: only the shopper's own, by name or as "current". */
export const needsShopper: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const shopper = shopperOf(c);
  if (!shopper) return refuse(c, 401, 'UnauthorizedError', 'Full authentication is required');
  const userId = c.req.param('userId') ?? 'current';
  return userId === 'current' || userId === shopper.email ? next() : refuse(c, 403, 'ForbiddenError');
};
