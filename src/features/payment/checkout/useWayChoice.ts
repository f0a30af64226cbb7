import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { isCardWay, isCashWay, wayCodes, wayName } from '@/features/orders/waysToPay';
import { explainGoneChoice } from '@/features/shipping/explainGoneChoice';
import { I18nService } from '@/i18n/I18nService';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import type { Checkout, PayingCard } from './Checkout';
import { CheckoutService } from './CheckoutService';
import type { PaymentWay } from './CheckoutServiceTypes';
import { wayAndTendersKey } from './checkoutKeys';
import { getCardKey, isWayGone, isWayOpen, mustRepriceFor, pickInitialCard, pickWayToPrice } from './pickWay';
import type { useAwaitChange } from './useAwaitChange';
import type { useTypedCards } from './useTypedCards';

/** Only the latest choice is tried again, even after its page has closed. */
const ignoreEarlier = lateResponseGuard();

interface Settings {
  typedCards: ReturnType<typeof useTypedCards>;
  awaitChange: ReturnType<typeof useAwaitChange>['awaitChange'];
  isLoading: boolean;
  preSelectedApplePay: boolean;
}

/** The chosen way to pay, shown at once and then sent. A refused one is taken back. */
export function useWayChoice(
  checkout: Checkout | null,
  { typedCards, awaitChange, isLoading, preSelectedApplePay }: Settings,
) {
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const [choice, setChoice] = useState<PaymentWay>();
  const loadedCartId = useRef('');
  const cartId = checkout?.ids.cartId ?? '';
  const chosenCard = typedCards.cards.find(({ id, isExpired }) => id === choice?.card?.id && !isExpired);
  // The card may have run out, or was deleted elsewhere.
  const currentChoice = choice?.card && !chosenCard ? undefined : choice;
  const wayCode = currentChoice?.wayCode ?? checkout?.wayCode ?? '';
  const initialCard = checkout ? pickInitialCard(checkout, orderChoices.of(cartId).way) : undefined;
  const card = currentChoice ? chosenCard : initialCard;

  /** The delivery step makes the cart forget the way to pay. A typed card ends with this step, unless it is saved. */
  function rememberWay(way?: PaymentWay, id = cartId): void {
    const choiceToKeep = way && { wayCode: way.wayCode, cardKey: way.card ? getCardKey(way.card) : '' };
    orderChoices.change(id, { way: choiceToKeep });
  }

  async function applyWay(way: PaymentWay, isChosenNow = false): Promise<void> {
    const isLatestChoice = ignoreEarlier();
    setChoice(way);
    const getKey = () => wayAndTendersKey(CheckoutService.read(getState()));
    const keyBefore = getKey();
    const failure = await awaitChange(
      CheckoutService.sendWayAndReprice(way, isLatestChoice, isChosenNow),
      undefined,
      () => CheckoutService.isPricedFor(way),
    );
    if (!isLatestChoice() || !failure) return;
    const restoredChoice = getKey() === keyBefore ? choice : undefined;
    setChoice(restoredChoice);
    rememberWay(restoredChoice);
    // On another page, the error would seem to be about that page.
    if (navigation.isFocused()) AlertHelper.error({ message: failure });
  }

  /** Selects and sends a way to pay unless one is chosen already. A typed card is replaced by its saved copy. */
  const preselectWay = useLatest(async (loadedCheckout: Checkout): Promise<void> => {
    loadedCartId.current = loadedCheckout.ids.cartId;
    const savedCopy = typedCards.replaceBySavedCopies(loadedCheckout.cards, choice?.card?.id);
    if (currentChoice) {
      const card = savedCopy ?? chosenCard;
      // The cart may have forgotten the choice.
      if (savedCopy || mustRepriceFor(loadedCheckout, { wayCode, card })) await applyWay({ wayCode, card });
      return;
    }
    const { cartId: id } = loadedCheckout.ids;
    const choices = orderChoices.of(id);
    const isWalletGone = choices.isWalletUsed && !loadedCheckout.wallet;
    if (isWalletGone) orderChoices.change(id, { isWalletUsed: undefined });
    const goneWay = choices.way && isWayGone(choices.way, loadedCheckout) ? choices.way : undefined;
    if (goneWay) rememberWay(undefined, id);
    const goneWayName = goneWay ? wayName(goneWay.wayCode) : '';
    if (isWalletGone) explainGoneChoice(I18nService.t('ovantiPayWallet:ovantiPay'));
    else if (goneWay && isWayOpen(loadedCheckout, goneWay.wayCode))
      AlertHelper.error({ message: I18nService.t('checkOut:enterCardAgain') });
    else if (goneWayName) explainGoneChoice(goneWayName);
    // Apple Pay is only preselected while the shopper has chosen nothing.
    if (!('way' in choices) && preSelectedApplePay && isWayOpen(loadedCheckout, wayCodes.APPLEPAY))
      rememberWay({ wayCode: wayCodes.APPLEPAY }, id);
    const way = pickWayToPrice(loadedCheckout, orderChoices.of(id).way);
    if (way) await applyWay(way);
  });

  const isCovered = checkout !== null && checkout.total <= 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when other money begins or ceases to pay everything
  useEffect(() => {
    if (!checkout) return;
    // Cash ends then. The card that follows needs its price as soon as something is left to pay again.
    if (isCovered && isCashWay(orderChoices.of(cartId).way?.wayCode)) {
      setChoice(undefined);
      rememberWay(undefined);
    }
    // The step preselects a way by itself when it has loaded, also after a failed payment whose goods are in a new cart.
    if (!isCovered && !isLoading && loadedCartId.current === cartId) preselectWay.current(checkout);
  }, [isCovered]);

  return {
    wayCode,
    card: isCardWay(wayCode) ? card : undefined,
    preselectWay,
    chooseWay(way: PaymentWay): Promise<void> {
      rememberWay(way);
      return applyWay(way, true);
    },
    /** Selects a card whose price the cart has already; none if the shopper has to type or choose one again. */
    selectCard(nextCard?: PayingCard): void {
      const way = { wayCode, card: nextCard };
      setChoice(way);
      // A card for one payment has to be typed again anyway.
      if (!nextCard?.isCvvSent) rememberWay(way);
    },
  };
}
