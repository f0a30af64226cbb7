import { useLatest } from '@/components/base/useLatest';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import type { Payment } from '../checkout/usePayment';
import { paymentEvents } from '../paymentEvents';

/** Returns the function that opens the screen for a new card. That card is then listed first, and selected. */
export function useAddAndChooseCard(payment: Payment, resetInputs: (cardId: string, cvv: string) => void) {
  const navigation = useAppNavigation();
  const latestPayment = useLatest(payment);
  return (wayCode: string): void => {
    paymentEvents.addCardPressed();
    navigation.navigate('addCardPaymentOptions', {
      ways: payment.checkout?.ways,
      onCallback(newCard: TokenisedCard, cvv: string) {
        resetInputs(newCard.card.id, cvv);
        latestPayment.current.chooseNewCard(wayCode, newCard);
      },
    });
  };
}
