import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { type SignInSession, signInSessionsOf } from '../../people/signInSessions';
import type { SandboxEnv } from '../../service';

const SESSION = 'AUTHSESSION';
const ANTI_FORGERY = 'XSRF-TOKEN';
function setCookie(c: Context<SandboxEnv>, name: string, value: string, maxAge?: number): void {
  const line = `${name}=${value}; Path=/; SameSite=Lax${maxAge === undefined ? '' : `; Max-Age=${maxAge}`}`;
  c.header('set-cookie', line, { append: true });
  c.env?.setCookies?.push(line);
}

export const sessionOf = (c: Context<SandboxEnv>): SignInSession | undefined =>
  signInSessionsOf(c.var.world).find(getCookie(c, SESSION));

/** Every sign-in or sign-out gets a new id, so that old ones are worthless. */
export function startSession(c: Context<SandboxEnv>, facts: Omit<SignInSession, 'expiresAt'> = {}): void {
  const sessions = signInSessionsOf(c.var.world);
  sessions.end(getCookie(c, SESSION));
  setCookie(c, SESSION, sessions.start(facts));
}

export function endSession(c: Context<SandboxEnv>): void {
  signInSessionsOf(c.var.world).end(getCookie(c, SESSION));
  setCookie(c, SESSION, '', 0);
}

/** Gives a form page its token, which must come back in the cookie and in the form. */
export const giveFormToken = (c: Context<SandboxEnv>): void =>
  setCookie(c, ANTI_FORGERY, crypto.randomUUID());

export const hasFormToken = (c: Context<SandboxEnv>, form: { _csrf?: string }): boolean =>
  Boolean(form._csrf) && form._csrf === getCookie(c, ANTI_FORGERY);
