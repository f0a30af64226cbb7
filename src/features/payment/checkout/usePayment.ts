import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { tendersOf } from '@/features/cart/models/tenders';
import { instalmentLimitCodes } from '@/features/orders/paymentFailures';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { ApplePay } from '@/platform/ApplePay';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import { withTimeout } from '@/utils/withTimeout';
import { failureText } from '../order/failureText';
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
let turn = 0;

/**
 * The card selected at first: the one in the cart's prices, else the last one, else the default one; none when the
 * shopper was typing a new one in this step, as Hybris has it.
 */
function firstCard({ cards, cardId, ids }: Checkout): PayingCard | undefined {
  const good = cards.filter(({ isExpired }) => !isExpired);
  const last = lastChoices.get(ids.guid);
  const lastId = cardId || last?.cardId;
  if (isHybris && last && isCardWay(last.wayCode) && !lastId) return undefined;
  return good.find(({ id }) => id === lastId) ?? good.find(({ isDefault }) => isDefault) ?? good[0];
}

/** True when the chosen card has run out, or was deleted elsewhere. */
const isLost = ({ cardId }: Choice, cards: readonly PayingCard[]): boolean =>
  cardId !== '' && !cards.some(({ id, isExpired }) => id === cardId && !isExpired);

const factsOf = ({ bin, number, month, year }: PayingCard): string =>
  [bin, number.slice(-4), Number(month), year.slice(-2)].join();

/** A typed card may get another id when it is kept. */
const isSameCard = (one: PayingCard, other: PayingCard): boolean => factsOf(one) === factsOf(other);

const { APPLEPAY } = wayCodes;

/** Milliseconds to wait until the phone says whether it has a payment sheet. */
const SHEET_TIMEOUT_MS = 1000;
/** Milliseconds for checking the result of a change. */
const LOOK_TIMEOUT_MS = 4000;

/** Ways to pay that this phone and these goods allow. */
function offeredHere(found: Checkout, fromGiftCard: boolean, hasSheet: boolean): Checkout {
  const taken = fromGiftCard ? ConfigHelper.getGiftCardSupportedPaymentModes() : undefined;
  const ways = found.ways
    .filter(({ code }) => (code !== APPLEPAY || hasSheet) && (!taken || taken.includes(code)))
    // The phone decides this, not the back end.
    .map((way) => (way.code === APPLEPAY ? { ...way, enabled: true } : way));
  return { ...found, ways };
}

export const isOpenWay = ({ ways }: Checkout, wayCode: string): boolean =>
  ways.some(({ code, enabled }) => code === wayCode && enabled);

/** The way to pay that the cart must be priced for when the step opens; undefined when it already is. */
function firstWay(checkout: Checkout, wanted = checkout.wayCode): PaymentWay | undefined {
  const { total, wayCode, ways, cardId, pricedBin, cardSaving } = checkout;
  const card = firstCard(checkout);
  if (total > 0 && wanted !== wayCode && isOpenWay(checkout, wanted)) return { wayCode: wanted, card };
  if (total > 0 && !isOpenWay(checkout, wayCode)) {
    // The way that was chosen on an earlier visit, or on another phone, may not exist here.
    const open = ways.find(({ code, enabled }) => enabled && isCardWay(code));
    return open && { wayCode: open.code, card };
  }
  if (!isCardWay(wayCode)) return undefined;
  if (card) return card.id === cardId || card.bin === pricedBin ? undefined : { wayCode, card };
  // A card that was typed on an earlier visit is gone, so its discount must go too.
  return pricedBin !== '' || (isHybris && cardSaving > 0) ? { wayCode } : undefined;
}

/** All that pays or lowers the order, to compare. Totals are left out, as another phone may change them. */
function tendersIn(checkout: Checkout | null): string {
  if (!checkout) return '';
  const { cart, points } = checkout;
  const tenders = tendersOf(cart).map(({ kind, id }) => [kind, id]);
  return JSON.stringify([points?.used, cart.donationAmount.value, tenders]);
}

/** All choices made in this step, to compare. */
const choicesIn = (checkout: Checkout | null): string =>
  [checkout?.wayCode, checkout?.cardId, checkout?.pricedBin, tendersIn(checkout)].join();

/** The order's destination, to compare. Some Hybris answers only have its id or name. */
function placeOf({ isCollected, addressId, destination }: Checkout): string | undefined {
  if (!isHybris) return JSON.stringify(destination);
  return isCollected ? destination?.name : addressId;
}

interface Settings {
  fromGiftCard: boolean;
  preSelectedApplePay: boolean;
}

/** The amount and the way to pay, as the back end last answered. A new choice is shown before its answer. */
export function usePayment({ fromGiftCard, preSelectedApplePay }: Settings) {
  const store = useStore<RootState>();
  const found = useSelector(CheckoutService.read);
  const [hasSheet, setHasSheet] = useState(false);
  const checkout = useMemo(
    () => found && offeredHere(found, fromGiftCard, hasSheet),
    [found, fromGiftCard, hasSheet],
  );
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [choice, setChoice] = useState<Choice>();
  const [typed, setTyped] = useState<TokenisedCard[]>([]);
  const [changes, setChanges] = useState(0);
  /** The order's destination when the step opened. Another one can't be chosen in this step. */
  const place = useRef<string>(undefined);
  const hasClosed = useRef(false);
  useEffect(
    () => () => {
      hasClosed.current = true;
    },
    [],
  );

  const [load] = useState(() =>
    singleFlight(async () => {
      setLoading(true);
      setError('');
      const sheet = withTimeout(SHEET_TIMEOUT_MS, ApplePay.isOffered()).catch(() => false);
      sheet.then(setHasSheet);
      await CheckoutService.load().catch((failure) => setError(messageOf(failure)));
      setLoading(false);
      const isSheetHere = await sheet;
      const loaded = CheckoutService.read(store.getState());
      if (!loaded) return;
      const isOpening = place.current === undefined;
      place.current ??= placeOf(loaded);
      await settle.current(offeredHere(loaded, fromGiftCard, isSheetHere), isOpening);
    }),
  );
  useEffect(() => {
    load();
  }, [load]);

  /** Awaits a change and returns its error text. `isChanging` stays true until the result is certain. */
  const during = useCallback(
    async (change: Promise<void>, isDone?: () => boolean): Promise<string> => {
      // The shopper may choose another way to pay meanwhile, which says nothing about this change.
      const tenders = () => tendersIn(CheckoutService.read(store.getState()));
      const before = tenders();
      setChanges((count) => count + 1);
      let seen: Promise<unknown> | undefined;
      try {
        await change;
        return '';
      } catch (failure) {
        seen = CheckoutService.lookAgain().catch(() => undefined);
        // The change may have been made although its request failed. If checking takes long, the shopper sees the
        // failure first.
        await withTimeout(LOOK_TIMEOUT_MS, seen).catch(() => undefined);
        return (isDone?.() ?? tenders() !== before) ? '' : messageOf(failure);
      } finally {
        Promise.resolve(seen).then(() => setChanges((count) => count - 1));
      }
    },
    [store],
  );

  const saved = checkout?.cards ?? [];
  // A typed card may be among the saved ones before `settle` has looked.
  const unsaved = typed.map(({ card }) => card).filter(({ id }) => !saved.some((one) => one.id === id));
  const cards = [...unsaved, ...saved];
  // The back end drops cash once other money covers the order.
  const isCashDropped =
    choice?.wayCode === wayCodes.COD && changes === 0 && checkout?.wayCode !== wayCodes.COD;
  const chosen = isCashDropped || (choice && isLost(choice, cards)) ? undefined : choice;
  const wayCode = chosen?.wayCode ?? checkout?.wayCode ?? '';
  const cardId = chosen?.cardId ?? (checkout ? firstCard(checkout)?.id : undefined) ?? '';
  const card = isCardWay(wayCode) ? cards.find(({ id }) => id === cardId) : undefined;

  const remember = (last?: Choice) => checkout && lastChoices.set(checkout.ids.guid, last);

  async function take(way: PaymentWay): Promise<void> {
    const before = choice;
    turn += 1;
    const mine = turn;
    const isMeant = () => mine === turn;
    setChoice({ wayCode: way.wayCode, cardId: way.card?.id ?? '' });
    const ask = () => during(CheckoutService.choose(way, isMeant), () => CheckoutService.isChosen(way));
    const choices = () => choicesIn(CheckoutService.read(store.getState()));
    const choicesBefore = choices();
    const hasCartChanged = () => choices() !== choicesBefore;
    let failure = await ask();
    // Only a part of the change was made, such as the way to pay without its card's discount.
    if (failure && isMeant() && hasCartChanged()) failure = await ask();
    if (!isMeant() || !failure) return;
    const former = hasCartChanged() ? undefined : before;
    setChoice(former);
    remember(former);
    // On another page, the error would seem to be about that page.
    if (hasClosed.current) return;
    const isLimit = instalmentLimitCodes.includes(failure);
    AlertHelper.error({ message: isLimit ? failureText(failure, checkout).description : failure });
  }

  function press(way: PaymentWay): Promise<void> {
    remember({ wayCode: way.wayCode, cardId: way.card?.id ?? '' });
    return take(way);
  }

  /** Selects a way to pay unless one is chosen already. A typed card is replaced by its saved copy. */
  const settle = useLatest(async (loaded: Checkout, isOpening: boolean): Promise<void> => {
    const keptAs = ({ card: one }: TokenisedCard) => loaded.cards.find((saved) => isSameCard(saved, one));
    setTyped((others) => others.filter((one) => !keptAs(one)));
    const used = typed.find((one) => one.card.id === choice?.cardId);
    const kept = used && keptAs(used);
    if (chosen && !kept) return;
    const { guid } = loaded.ids;
    // Apple Pay is only preselected while the shopper has chosen nothing.
    if (!lastChoices.has(guid)) {
      lastChoices.set(guid, preSelectedApplePay ? { wayCode: APPLEPAY, cardId: '' } : undefined);
    }
    const way = kept
      ? { wayCode, card: kept }
      : firstWay(loaded, isOpening ? lastChoices.get(guid)?.wayCode : undefined);
    if (way) await take(way);
  });

  return {
    checkout,
    error,
    isLoading,
    load,
    isChanging: changes > 0,
    during,
    wayCode,
    cards,
    card,
    /** A new card is being typed. */
    isTyping: wayCode === wayCodes.EMI || (isCardWay(wayCode) && !card),
    choose(next: string, nextCard?: PayingCard): Promise<void> {
      paymentEvents.wayChosen(next);
      return press({ wayCode: next, card: nextCard });
    },
    /** The back end's latest data, for code that runs after a wait. */
    now(): Checkout | null {
      const latest = CheckoutService.read(store.getState());
      return latest && offeredHere(latest, fromGiftCard, hasSheet);
    },
    /**
     * True when the cart has another destination than the shopper chose: an abandoned change of the delivery may arrive
     * late.
     */
    hasOtherDestination(): boolean {
      const latest = CheckoutService.read(store.getState());
      const now = latest && placeOf(latest);
      return Boolean(place.current && now) && now !== place.current;
    },
    recordOf: (id: string) => typed.find((one) => one.card.id === id)?.record,
    addTyped(tokenised: TokenisedCard): void {
      setTyped((others) => [tokenised, ...others]);
      setChoice({ wayCode, cardId: tokenised.card.id });
    },
    /** Gives up a typed card that can't pay any more. */
    forgetTyped({ id }: PayingCard): void {
      setTyped((others) => others.filter((one) => one.card.id !== id));
    },
    /** Selects a card that was typed on its own page, without paying. */
    chooseAdded(next: string, tokenised: TokenisedCard): Promise<void> {
      setTyped((others) => [tokenised, ...others]);
      return press({ wayCode: next, card: tokenised.card });
    },
  };
}

export type Payment = ReturnType<typeof usePayment>;
