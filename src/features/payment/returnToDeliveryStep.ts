import { closeCheckout } from '@/features/shipping/closeCheckout';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { PaymentParams } from './PaymentParams';

/**
 * Leaves the payment for a new delivery step. None stays open below it: it would send its older choice when the shopper
 * comes back to it.
 */
export const returnToDeliveryStep = (
  navigation: AppNavigation,
  params: Partial<PaymentParams>,
  selectedShippingMode?: string,
): void => {
  const { skipShipping, preSelectedApplePay } = params;
  closeCheckout(navigation, {
    name: 'shipping',
    params: { isFromBasket: true, selectedShippingMode, skipShipping, preSelectedApplePay },
  });
};
