import { useEffect, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { ApplePay } from '@/platform/ApplePay';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';
import { paymentEvents } from '../paymentEvents';
import type { Checkout, PayingCard } from './Checkout';
import { CheckoutService } from './CheckoutService';
import type { TokenisedCard } from './CheckoutServiceTypes';
import { hasSameDestination } from './checkoutKeys';
import { adaptWays } from './pickWay';
import { useAwaitChange } from './useAwaitChange';
import { useTypedCards } from './useTypedCards';
import { useWayChoice } from './useWayChoice';

/** Milliseconds to wait until the phone says whether it has Apple Pay. */
const APPLE_PAY_TIMEOUT_MS = 1000;

interface Settings {
  fromGiftCard: boolean;
  preSelectedApplePay: boolean;
}

/** The amount and the way to pay, as the back end last answered. A new choice is shown before its answer. */
export function usePayment({ fromGiftCard, preSelectedApplePay }: Settings) {
  const { getState } = useStore<RootState>();
  const storedCheckout = useSelector(CheckoutService.read);
  const [hasApplePay, setHasApplePay] = useState(false);
  const checkout = useMemo(
    () => storedCheckout && adaptWays(storedCheckout, fromGiftCard, hasApplePay),
    [storedCheckout, fromGiftCard, hasApplePay],
  );
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(true);
  /** The checkout when the step opened. Another destination can't be chosen in this step. */
  const initialCheckout = useRef<Checkout>(undefined);
  const { isChanging, awaitChange } = useAwaitChange();
  const typedCards = useTypedCards(checkout?.cards ?? []);
  const { cards } = typedCards;
  const { wayCode, card, preselectWay, chooseWay, selectCard } = useWayChoice(checkout, {
    typedCards,
    awaitChange,
    isLoading,
    preSelectedApplePay,
  });

  const [loadAndPreselectWay] = useState(() =>
    singleFlight(async () => {
      setLoading(true);
      setError('');
      const applePayCheck = withTimeout(APPLE_PAY_TIMEOUT_MS, ApplePay.isOffered()).catch(() => false);
      applePayCheck.then(setHasApplePay);
      await CheckoutService.loadAndRepriceCheckout().catch((failure) => setError(messageOf(failure)));
      const isApplePayOffered = await applePayCheck;
      const loadedCheckout = CheckoutService.read(getState());
      if (loadedCheckout) {
        initialCheckout.current ??= loadedCheckout;
        await preselectWay.current(adaptWays(loadedCheckout, fromGiftCard, isApplePayOffered));
      }
      setLoading(false);
    }),
  );
  useEffect(() => {
    loadAndPreselectWay();
  }, [loadAndPreselectWay]);

  return {
    checkout,
    error,
    isLoading,
    loadAndPreselectWay,
    isChanging,
    awaitChange,
    wayCode,
    cards,
    card,
    /** A new card is being typed. */
    isTyping: wayCode === wayCodes.EMI || (isCardWay(wayCode) && !card),
    choose(nextWayCode: string, nextCard?: PayingCard): Promise<void> {
      paymentEvents.wayChosen(nextWayCode);
      return chooseWay({ wayCode: nextWayCode, card: nextCard });
    },
    /** The back end's latest data, for code that runs after a wait. */
    latestCheckout(): Checkout | null {
      const latest = CheckoutService.read(getState());
      return latest && adaptWays(latest, fromGiftCard, hasApplePay);
    },
    /**
     * True when the cart has another destination than the shopper chose: an abandoned change of the delivery may arrive
     * late.
     */
    hasOtherDestination(): boolean {
      const latest = CheckoutService.read(getState());
      const { current: initial } = initialCheckout;
      return Boolean(latest && initial && !hasSameDestination(initial, latest));
    },
    getGatewayRecord: typedCards.getGatewayRecord,
    selectCard,
    addAndSelectCard(tokenised: TokenisedCard): void {
      typedCards.add(tokenised);
      selectCard(tokenised.card);
    },
    removeNewCard: typedCards.remove,
    /** Selects a card that was typed on its own page, without paying. */
    chooseNewCard(nextWayCode: string, tokenised: TokenisedCard): Promise<void> {
      typedCards.add(tokenised);
      return chooseWay({ wayCode: nextWayCode, card: tokenised.card });
    },
  };
}

export type Payment = ReturnType<typeof usePayment>;
