/*
 * Empties both tokens in memory and the cookies before the clients get `SessionService` as their
 * session.
 */
import { signInSession } from '@/api/AuthHelper';
import { tokens } from '../broadleaf/blSession';
import { CookieManager } from '../broadleaf/CookieManager';
import { SessionService } from './SessionService';

/** Lets the clients send the shopper's token. */
export function startSession(): void {
  tokens.member = undefined;
  tokens.guest = undefined;
  CookieManager.clearCookies();
  signInSession.provide(SessionService);
}
