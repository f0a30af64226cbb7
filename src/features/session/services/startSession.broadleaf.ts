import { signInSession } from '@/api/AuthHelper';
import { shopperState, TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CookieManager } from '../broadleaf/CookieManager';
import { UserSelector } from '../state/UserSelector';
import { SessionService } from './SessionService';

/** Lets the clients send the shopper's token. */
export function startSession(): void {
  TokenAccessorService.accessToken = undefined;
  TokenAccessorService.guestToken = undefined;
  CookieManager.clearCookies();
  signInSession.provide(SessionService);
  shopperState.provide({
    isUserLoggedIn: () => UserSelector.isUserLoggedIn(StoreProviderService.getStore().getState()),
  });
}
