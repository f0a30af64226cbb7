import { useLatest } from '@/components/base/useLatest';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Checkout } from '../checkout/Checkout';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import { paymentEvents } from '../paymentEvents';

export function useOpenAddCardScreen(
  ways: Checkout['ways'] | undefined,
  onCardAdded: (wayCode: string, newCard: TokenisedCard, cvv: string) => void,
) {
  const navigation = useAppNavigation();
  const latestOnCardAdded = useLatest(onCardAdded);
  return (wayCode: string): void => {
    paymentEvents.addCardPressed();
    navigation.navigate('addCardPaymentOptions', {
      ways,
      onCallback: (newCard: TokenisedCard, cvv: string) => latestOnCardAdded.current(wayCode, newCard, cvv),
    });
  };
}
