import { NavigationService } from '@/navigation/NavigationService';

let passwordChangeCount = 0;

/** Keeps the session until the shopper has signed in with a new password, which may end the old tokens at once. */
export function keepSessionDuring<Response>(passwordChange: Promise<Response>): Promise<Response> {
  passwordChangeCount += 1;
  return passwordChange.finally(() => {
    passwordChangeCount -= 1;
  });
}

/**
 * The end of a session would close the bank's page in the middle of a payment, or sign out who has just chosen a new
 * password. Until that is over, a refused call counts as unanswered, and the next one tries again.
 */
export function throwIfSessionNeeded(): void {
  if (passwordChangeCount > 0 || NavigationService.isInFront('paymentGateway', {}))
    throw new Error('The shopper is paying or changes the password');
}
