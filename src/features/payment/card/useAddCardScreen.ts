import { useLatest } from '@/components/base/useLatest';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import type { Payment } from '../checkout/usePayment';
import type { usePlaceOrder } from '../order/usePlaceOrder';
import { paymentEvents } from '../paymentEvents';

/** Returns the function that opens the screen for a new card. That card is then listed first, and selected. */
export function useAddCardScreen(payment: Payment, order: ReturnType<typeof usePlaceOrder>) {
  const navigation = useAppNavigation();
  const latest = useLatest({ payment, order });
  return (wayCode: string): void => {
    paymentEvents.addCardPressed();
    navigation.navigate('addCardPaymentOptions', {
      ways: payment.checkout?.ways,
      onCallback(newCard: TokenisedCard, cvv: string) {
        latest.current.order.resetInputs(newCard.card.id, cvv);
        latest.current.payment.chooseNewCard(wayCode, newCard);
      },
    });
  };
}
