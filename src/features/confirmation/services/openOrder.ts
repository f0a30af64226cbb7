import { NavigationService } from '@/navigation/NavigationService';
import { signInFirst } from '@/navigation/signInFirst';

function show(orderId: string): void {
  NavigationService.popToTop();
  NavigationService.navigationToScreen('orderDetails', { orderId });
}

/** Whoever has left meanwhile signs in for it. */
export async function openOrder(orderId: string, isSignedIn: boolean): Promise<void> {
  if (isSignedIn || (await signInFirst('ORDER_CONFIRMATION', { orderId })) === 'signed in') show(orderId);
}
