import { signInSession } from '@/api/AuthHelper';
import { SessionService } from './SessionService';

/** Lets the clients send the shopper's token. */
export function startSession(): void {
  SessionService.accessToken = '';
  signInSession.provide(SessionService);
}
