import type { Context } from 'hono';
import { type Account, findAccount } from '../people/accounts';
import { type AccessToken, tokensOf } from '../people/tokens';
import { off, type SandboxEnv } from '../service';
import type { World } from '../world';

export const sessionSwitches = [
  off('expireTokens', 'Expire all tokens now'),
  off('refuseRefresh', 'Refuse to renew tokens'),
  off('refuseCountry', 'Refuse this country'),
];

/** Tells whether a switch of the session is on. All services that accept its tokens share these. */
export const isSessionSwitchOn = (world: World, key: string): boolean =>
  world.settingsOf('commerce').switches[key] === 'on';

const tokenText = (c: Context<SandboxEnv>): string | undefined =>
  c.req.header('access_token') ?? c.req.header('authorization')?.match(/^Bearer (.+)$/)?.[1];

export const tokenOf = (c: Context<SandboxEnv>): AccessToken | undefined =>
  tokensOf(c.var.world).find(tokenText(c) ?? '');

/** The signed-in shopper of a call, at either back end; nobody for a guest. */
export const shopperOf = (c: Context<SandboxEnv>): Account | undefined =>
  findAccount(c.var.world, tokenOf(c)?.uid);

/** True for a token of the shop in a call to an outside service, which could use it to act as the shopper. */
export const leaksToken = (c: Context<SandboxEnv>): boolean =>
  c.req.header('access_token') !== undefined || tokenOf(c) !== undefined;

export function hasRefusedToken(c: Context<SandboxEnv>): boolean {
  tokensOf(c.var.world).end(isSessionSwitchOn(c.var.world, 'expireTokens'));
  return tokenText(c) !== undefined && !tokenOf(c);
}
