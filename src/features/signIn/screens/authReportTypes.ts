import type { Profile } from '@/features/account/models/Profile';
import type { SignInKind } from '@/features/session/AuthConstants';
import type { LoginResponse } from '@/features/session/models/LoginResponse';
import type { Entry } from './reportStep';

export interface EnteredFacts {
  entry: Entry;
  type: SignInKind;
  isFromBasket: boolean;
  profile: Profile;
  /** Broadleaf only. */
  loginResponse: LoginResponse | null;
}

/** Moments of a sign-in that are reported. Each root does so in its own way, or not. */
export interface AuthReports {
  signInViewed(isBeforeCheckout: boolean): void;
  signUpViewed(isBeforeCheckout: boolean): void;
  signUpLinkPressed(): void;
  signInPressed(isFromBasket: boolean): void;
  entered(facts: EnteredFacts): void;
  signInFailed(error: unknown, isFromBasket: boolean): void;
  signUpFailed(error: unknown, isFromBasket: boolean): void;
}
