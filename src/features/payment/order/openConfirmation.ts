import { closeCheckout } from '@/features/shipping/closeCheckout';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Puts the confirmation in the place of the checkout. */
export const openConfirmation = (navigation: AppNavigation, params: object): void =>
  closeCheckout(navigation, { name: 'orderConfirmation', params });
