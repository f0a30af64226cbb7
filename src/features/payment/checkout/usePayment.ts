import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TenderKinds } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { ApplePay } from '@/platform/ApplePay';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';
import { paymentEvents } from '../paymentEvents';
import type { Checkout, PayingCard } from './Checkout';
import { CheckoutService } from './CheckoutService';
import type { PaymentWay, TokenisedCard } from './CheckoutServiceTypes';

interface Choice {
  wayCode: string;
  /** Empty while a new card is typed. */
  cardId: string;
}

/** What the shopper chose last for each cart. The delivery step of Broadleaf makes the cart forget it. */
const lastChoices = new Map<string, Choice | undefined>();
/** Counts the choices. Only the latest is tried again, even after its page has closed. */
let choiceCount = 0;

/**
 * The card selected at first: the one in the cart's prices, else the last one, else the default one; none when the
 * shopper was typing a new one in this step, as Hybris has it.
 */
function pickInitialCard({ cards, cardId, ids }: Checkout): PayingCard | undefined {
  const validCards = cards.filter(({ isExpired }) => !isExpired);
  const lastChoice = lastChoices.get(ids.guid);
  const lastId = cardId || lastChoice?.cardId;
  if (isHybris && lastChoice && isCardWay(lastChoice.wayCode) && !lastId) return undefined;
  return (
    validCards.find(({ id }) => id === lastId) ??
    validCards.find(({ isDefault }) => isDefault) ??
    validCards[0]
  );
}

/** True when the chosen card has run out, or was deleted elsewhere. */
const isCardGone = ({ cardId }: Choice, cards: readonly PayingCard[]): boolean =>
  cardId !== '' && !cards.some(({ id, isExpired }) => id === cardId && !isExpired);

/** Also the same for a typed card and its saved copy, which may have another id. */
const cardKey = ({ bin, number, month, year }: PayingCard): string =>
  [bin, number.slice(-4), Number(month), year.slice(-2)].join();

const { APPLEPAY } = wayCodes;

/** Milliseconds to wait until the phone says whether it has Apple Pay. */
const APPLE_PAY_TIMEOUT_MS = 1000;
/** Milliseconds for checking the result of a change. */
const CHECK_TIMEOUT_MS = 4000;

/** Ways to pay that this phone and these goods allow. */
function adaptWays(checkout: Checkout, fromGiftCard: boolean, hasApplePay: boolean): Checkout {
  const giftCardWays = fromGiftCard ? ConfigHelper.getGiftCardSupportedPaymentModes() : undefined;
  const ways = checkout.ways
    .filter(
      ({ code }) => (code !== APPLEPAY || hasApplePay) && (!giftCardWays || giftCardWays.includes(code)),
    )
    // The phone decides this, not the back end.
    .map((way) => (way.code === APPLEPAY ? { ...way, enabled: true } : way));
  return { ...checkout, ways };
}

export const isWayOpen = ({ ways }: Checkout, wayCode: string): boolean =>
  ways.some(({ code, enabled }) => code === wayCode && enabled);

/** The way to pay that the cart must be priced for when the step opens; undefined when it already is. */
function pickWayToPrice(checkout: Checkout, preferredWayCode = checkout.wayCode): PaymentWay | undefined {
  const { total, wayCode, ways, cardId, pricedBin, cardSaving } = checkout;
  const card = pickInitialCard(checkout);
  if (total > 0 && preferredWayCode !== wayCode && isWayOpen(checkout, preferredWayCode))
    return { wayCode: preferredWayCode, card };
  if (total > 0 && !isWayOpen(checkout, wayCode)) {
    // The way that was chosen on an earlier visit, or on another phone, may not exist here.
    const cardWay = ways.find(({ code, enabled }) => enabled && isCardWay(code));
    return cardWay && { wayCode: cardWay.code, card };
  }
  if (!isCardWay(wayCode)) return undefined;
  if (card) return card.id === cardId || card.bin === pricedBin ? undefined : { wayCode, card };
  // A card that was typed on an earlier visit is gone, so its discount must go too.
  return pricedBin !== '' || (isHybris && cardSaving > 0) ? { wayCode } : undefined;
}

/**
 * All that pays or lowers the order, or only tenders of these kinds, to compare. Totals are left out, as another phone
 * may change them.
 */
function tendersKey(checkout: Checkout | null, kinds?: TenderKinds): string {
  if (!checkout) return '';
  const { cart, points } = checkout;
  const tenders = getTendersAndCodes(cart).filter(({ kind }) => !kinds || kinds.includes(kind));
  const otherMoney = kinds ? [] : [points?.used, cart.donationAmount.value];
  return JSON.stringify([otherMoney, tenders.map(({ kind, id }) => [kind, id])]);
}

/** All choices made in this step, to compare. */
const wayAndTendersKey = (checkout: Checkout | null): string =>
  [checkout?.wayCode, checkout?.cardId, checkout?.pricedBin, tendersKey(checkout)].join();

/** The order's destination, to compare. Some Hybris answers only have its id or name. */
function destinationKey({ isCollected, addressId, destination }: Checkout): string | undefined {
  if (!isHybris) return JSON.stringify(destination);
  return isCollected ? destination?.name : addressId;
}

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
  const [choice, setChoice] = useState<Choice>();
  const [newCards, setNewCards] = useState<TokenisedCard[]>([]);
  const [changeCount, setChangeCount] = useState(0);
  /** The order's destination when the step opened. Another one can't be chosen in this step. */
  const initialDestination = useRef<string>(undefined);
  const hasClosed = useRef(false);
  useEffect(
    () => () => {
      hasClosed.current = true;
    },
    [],
  );

  const [loadAndPreselectWay] = useState(() =>
    singleFlight(async () => {
      setLoading(true);
      setError('');
      const applePayCheck = withTimeout(APPLE_PAY_TIMEOUT_MS, ApplePay.isOffered()).catch(() => false);
      applePayCheck.then(setHasApplePay);
      await CheckoutService.loadAndRepriceCheckout().catch((failure) => setError(messageOf(failure)));
      setLoading(false);
      const isApplePayOffered = await applePayCheck;
      const loadedCheckout = CheckoutService.read(getState());
      if (!loadedCheckout) return;
      initialDestination.current ??= destinationKey(loadedCheckout);
      await preselectWay.current(adaptWays(loadedCheckout, fromGiftCard, isApplePayOffered));
    }),
  );
  useEffect(() => {
    loadAndPreselectWay();
  }, [loadAndPreselectWay]);

  /**
   * Awaits a change and returns its error text. `isChanging` stays true until the result is certain. Changes that can
   * run beside others name the kinds of tenders that they are about.
   */
  const awaitChange = useCallback(
    async (change: Promise<void>, kinds?: TenderKinds, isDone?: () => boolean): Promise<string> => {
      // The shopper may choose another way to pay meanwhile, which says nothing about this change.
      const tenders = () => tendersKey(CheckoutService.read(getState()), kinds);
      const tendersBefore = tenders();
      setChangeCount((count) => count + 1);
      let reloading: Promise<unknown> | undefined;
      try {
        await change;
        return '';
      } catch (failure) {
        reloading = CheckoutService.reloadAndRepriceCart().catch(() => undefined);
        // The change may have been made although its request failed. If checking takes long, the shopper sees the
        // failure first.
        await withTimeout(CHECK_TIMEOUT_MS, reloading).catch(() => undefined);
        return (isDone?.() ?? tenders() !== tendersBefore) ? '' : messageOf(failure);
      } finally {
        Promise.resolve(reloading).then(() => setChangeCount((count) => count - 1));
      }
    },
    [getState],
  );

  const savedCards = checkout?.cards ?? [];
  // A typed card may be among the saved ones before `preselectWay` replaces it.
  const unsavedCards = newCards
    .map(({ card }) => card)
    .filter(({ id }) => !savedCards.some((one) => one.id === id));
  const cards = [...unsavedCards, ...savedCards];
  const currentChoice = choice && isCardGone(choice, cards) ? undefined : choice;
  const wayCode = currentChoice?.wayCode ?? checkout?.wayCode ?? '';
  const cardId = currentChoice?.cardId ?? (checkout ? pickInitialCard(checkout)?.id : undefined) ?? '';
  const card = isCardWay(wayCode) ? cards.find(({ id }) => id === cardId) : undefined;

  const rememberChoice = (lastChoice?: Choice) => checkout && lastChoices.set(checkout.ids.guid, lastChoice);

  async function applyWay(way: PaymentWay): Promise<void> {
    const previousChoice = choice;
    choiceCount += 1;
    const choiceNumber = choiceCount;
    const isLatestChoice = () => choiceNumber === choiceCount;
    setChoice({ wayCode: way.wayCode, cardId: way.card?.id ?? '' });
    const sendChoice = () =>
      awaitChange(CheckoutService.sendWayAndReprice(way, isLatestChoice), undefined, () =>
        CheckoutService.isPricedFor(way),
      );
    const getKey = () => wayAndTendersKey(CheckoutService.read(getState()));
    const keyBefore = getKey();
    const hasCartChanged = () => getKey() !== keyBefore;
    let failure = await sendChoice();
    // Only a part of the change was made, such as the way to pay without its card's discount.
    if (failure && isLatestChoice() && hasCartChanged()) failure = await sendChoice();
    if (!isLatestChoice() || !failure) return;
    const restoredChoice = hasCartChanged() ? undefined : previousChoice;
    setChoice(restoredChoice);
    rememberChoice(restoredChoice);
    // On another page, the error would seem to be about that page.
    if (hasClosed.current) return;
    AlertHelper.error({ message: failure });
  }

  function chooseWay(way: PaymentWay): Promise<void> {
    rememberChoice({ wayCode: way.wayCode, cardId: way.card?.id ?? '' });
    return applyWay(way);
  }

  /** Selects and sends a way to pay unless one is chosen already. A typed card is replaced by its saved copy. */
  const preselectWay = useLatest(async (loadedCheckout: Checkout): Promise<void> => {
    const findSavedCopy = ({ card: one }: TokenisedCard) =>
      loadedCheckout.cards.find((saved) => cardKey(saved) === cardKey(one));
    setNewCards((others) => others.filter((one) => !findSavedCopy(one)));
    const chosenNewCard = newCards.find((one) => one.card.id === choice?.cardId);
    const savedCopy = chosenNewCard && findSavedCopy(chosenNewCard);
    if (currentChoice && !savedCopy) return;
    const { guid } = loadedCheckout.ids;
    // Apple Pay is only preselected while the shopper has chosen nothing.
    if (!lastChoices.has(guid)) {
      lastChoices.set(guid, preSelectedApplePay ? { wayCode: APPLEPAY, cardId: '' } : undefined);
    }
    const way = savedCopy
      ? { wayCode, card: savedCopy }
      : pickWayToPrice(loadedCheckout, lastChoices.get(guid)?.wayCode);
    if (way) await applyWay(way);
  });

  const isCovered = checkout !== null && checkout.total <= 0;
  const wasCovered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when other money begins or ceases to pay everything
  useEffect(() => {
    if (!checkout) return;
    // Cash ends then. The card that follows needs its price as soon as something is left to pay again.
    if (isCovered && lastChoices.get(checkout.ids.guid)?.wayCode === wayCodes.COD) {
      setChoice(undefined);
      rememberChoice(undefined);
    }
    if (wasCovered.current && !isCovered && !isLoading) preselectWay.current(checkout);
    wasCovered.current = isCovered;
  }, [isCovered]);

  return {
    checkout,
    error,
    isLoading,
    loadAndPreselectWay,
    isChanging: changeCount > 0,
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
      const currentDestination = latest && destinationKey(latest);
      return (
        Boolean(initialDestination.current && currentDestination) &&
        currentDestination !== initialDestination.current
      );
    },
    getGatewayRecord: (id: string) => newCards.find((one) => one.card.id === id)?.record,
    addAndSelectCard(tokenised: TokenisedCard): void {
      setNewCards((others) => [tokenised, ...others]);
      setChoice({ wayCode, cardId: tokenised.card.id });
    },
    /** Gives up a typed card that can't pay any more. */
    removeNewCard({ id }: PayingCard): void {
      setNewCards((others) => others.filter((one) => one.card.id !== id));
    },
    /** Selects a card that was typed on its own page, without paying. */
    chooseNewCard(nextWayCode: string, tokenised: TokenisedCard): Promise<void> {
      setNewCards((others) => [tokenised, ...others]);
      return chooseWay({ wayCode: nextWayCode, card: tokenised.card });
    },
  };
}

export type Payment = ReturnType<typeof usePayment>;
