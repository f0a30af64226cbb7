import type { Profile } from '@/features/account/models/Profile';
import type { LoginResponse } from '@/features/session/models/LoginResponse';
import type { SignInType } from '@/storage/tokenStorage';
import type { Entry } from './reportStep';

export interface EntryFacts {
  entry: Entry;
  type: SignInType;
  isFromBasket: boolean;
  profile: Profile;
  /** Broadleaf only. */
  loginResponse: LoginResponse | null;
}

/** Moments of a sign-in that are reported. Each root does so in its own way, or not at all. */
export interface AuthReports {
  reportSignInView?(isBeforeCheckout: boolean): void;
  reportSignUpView?(isBeforeCheckout: boolean): void;
  reportSignUpLinkPress?(): void;
  reportSignInPress?(isFromBasket: boolean): void;
  reportEntry(facts: EntryFacts): void;
  reportSignInFailure?(error: unknown, isFromBasket: boolean): void;
  reportSignUpFailure?(error: unknown, isFromBasket: boolean): void;
}
