import { useLatest } from '@/components/base/useLatest';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import type { Payment } from '../checkout/usePayment';
import type { usePlaceOrder } from '../order/usePlaceOrder';
import { paymentEvents } from '../paymentEvents';
import type { LocalSchemes } from './cardRules';

/** Adds a card on its own page, for shoppers with saved cards. The new card comes first and is selected. */
export function useAddCardScreen(payment: Payment, order: ReturnType<typeof usePlaceOrder>) {
  const navigation = useAppNavigation();
  const latest = useLatest({ payment, order });
  return (wayCode: string, schemes: LocalSchemes): void => {
    paymentEvents.addCardPressed();
    navigation.navigate('addCardPaymentOptions', {
      schemes,
      onCallback(newCard: TokenisedCard, cvv: string) {
        latest.current.order.resetInputs(newCard.card.id, cvv);
        latest.current.payment.chooseNewCard(wayCode, newCard);
      },
    });
  };
}
