import { signInSession } from '@/api/AuthHelper';
import { shopperState, TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { CookieManager } from '../broadleaf/CookieManager';
import { isSignedIn } from '../state/isSignedIn';
import { SessionService } from './SessionService';

/** Lets the clients send the shopper's token. */
export function startSession(): void {
  TokenAccessorService.accessToken = undefined;
  TokenAccessorService.guestToken = undefined;
  CookieManager.clearCookies();
  signInSession.provide(SessionService);
  shopperState.provide({ isUserLoggedIn: isSignedIn });
}
