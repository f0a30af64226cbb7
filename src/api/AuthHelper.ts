import type { TokenRecord } from '@/storage/tokenStorage';
import { providedLater } from '@/utils/providedLater';

/** The shopper's session as the clients use it. */
export interface AuthHelper {
  /** The signed-in shopper's or the guest's token. */
  getAccessToken(): Promise<string | undefined>;
  isLoggedUser(): Promise<boolean>;
  /** Forgets the guest's token, never the guest's cart. */
  forgetGuestToken(): Promise<void>;
  /** Fails with the back end's own ApiClientError when it refuses. */
  renewSession(): Promise<TokenRecord>;
  loginGuest(): Promise<TokenRecord>;
  /**
   * Makes the shopper a guest again, after the back end refused to renew the token. Resolves with the guest's token,
   * unless the app restarts for it.
   */
  endRefusedSession(): Promise<TokenRecord | undefined>;
}

/** Filled by the sign-in feature when the store starts. */
export const signInSession = providedLater<AuthHelper>();
