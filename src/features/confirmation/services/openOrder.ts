import { NavigationService } from '@/navigation/NavigationService';
import { signInFirst } from '@/navigation/signInFirst';

/** Opens the order. Shoppers who have signed out meanwhile sign in first. */
export async function openOrder(orderId: string, isSignedIn: boolean): Promise<void> {
  if (!isSignedIn && (await signInFirst('ORDER_CONFIRMATION', { orderId })) !== 'signed in') return;
  NavigationService.popToTop();
  NavigationService.navigationToScreen('orderDetails', { orderId });
}
