import { NavigationService } from '@/navigation/NavigationService';
import { signInFirst } from '@/navigation/signInFirst';

function show(orderId: string): void {
  NavigationService.popToTop();
  NavigationService.navigationToScreen('orderDetails', { orderId });
}

/** Opens the order. Shoppers who have signed out meanwhile sign in first. */
export async function openOrder(orderId: string, isSignedIn: boolean): Promise<void> {
  if (isSignedIn || (await signInFirst('ORDER_CONFIRMATION', { orderId })) === 'signed in') show(orderId);
}
