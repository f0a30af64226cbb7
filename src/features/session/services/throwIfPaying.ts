import { NavigationService } from '@/navigation/NavigationService';

/**
 * The end of a session would close the bank's page in the middle of a payment. Until the shopper has left that, a refused
 * call counts as unanswered, and the next one tries again.
 */
export function throwIfPaying(): void {
  if (NavigationService.isInFront('paymentGateway', {})) throw new Error('The shopper is paying');
}
