import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import type { SandboxEnv } from '../../service';
import { worldState } from '../../world';

const SESSION = 'AUTHSESSION';
const ANTI_FORGERY = 'XSRF-TOKEN';
const LIFE = 30 * 24 * 60 * 60 * 1000;

export interface AuthSession {
  /** Who has signed in. */
  uid?: string;
  provider?: 'facebook' | 'apple';
  /** The authorise request that led to the login page. */
  pending?: string;
  expiresAt: number;
}

const sessionsOf = worldState('sign-in sessions', () => new Map<string, AuthSession>());

function setCookie(c: Context<SandboxEnv>, name: string, value: string, maxAge?: number): void {
  const line = `${name}=${value}; Path=/; SameSite=Lax${maxAge === undefined ? '' : `; Max-Age=${maxAge}`}`;
  c.header('set-cookie', line, { append: true });
  c.env?.setCookies?.push(line);
}

export function sessionOf(c: Context<SandboxEnv>): AuthSession | undefined {
  const session = sessionsOf(c.var.world).get(getCookie(c, SESSION) ?? '');
  return session && session.expiresAt > Date.now() ? session : undefined;
}

/** A new id with each change of who is signed in, so that an id from before is worth nothing. */
export function startSession(
  c: Context<SandboxEnv>,
  facts: Omit<AuthSession, 'expiresAt'> = {},
): AuthSession {
  const sessions = sessionsOf(c.var.world);
  sessions.delete(getCookie(c, SESSION) ?? '');
  const id = crypto.randomUUID();
  const session = { ...facts, expiresAt: Date.now() + LIFE };
  sessions.set(id, session);
  setCookie(c, SESSION, id);
  return session;
}

export function endSession(c: Context<SandboxEnv>): void {
  sessionsOf(c.var.world).delete(getCookie(c, SESSION) ?? '');
  setCookie(c, SESSION, '', 0);
}

/** Each form page gives a token that must come back in the cookie and in the form. */
export const giveFormToken = (c: Context<SandboxEnv>): void =>
  setCookie(c, ANTI_FORGERY, crypto.randomUUID());

export const hasFormToken = (c: Context<SandboxEnv>, form: { _csrf?: string }): boolean =>
  Boolean(form._csrf) && form._csrf === getCookie(c, ANTI_FORGERY);
