import { signInSession } from '@/api/AuthHelper';
import { HybrisAuthenticationService } from './HybrisAuthenticationService';

/** Lets the clients send the shopper's token. */
export function startSession(): void {
  HybrisAuthenticationService.tokens = { accessToken: '', refreshToken: '' };
  signInSession.provide(HybrisAuthenticationService);
}
