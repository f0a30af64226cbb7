import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isRefused } from '@/features/cart/services/unansweredAdds';
import { isCardMode, paymentModes } from '@/features/orders/payment/paymentModes';
import { ApplePay } from '@/platform/ApplePay';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import type { Checkout, PayingCard } from '../Checkout';
import { paymentEvents } from '../paymentEvents';
import type { TokenisedCard, Way } from '../TillTypes';
import { till } from '../till';

interface Choice {
  mode: string;
  /** Empty while a new card is typed. */
  cardId: string;
}

/** The card that pays when nobody has chosen one: the one that the cart is priced for, then the preferred one. */
export function firstCard({ cards, cardId }: Checkout): PayingCard | undefined {
  const good = cards.filter(({ isExpired }) => !isExpired);
  return good.find(({ id }) => id === cardId) ?? good.find(({ isDefault }) => isDefault) ?? good[0];
}

/** The way that the cart has to be priced for as the step opens; nothing when it is already. */
async function firstWay(checkout: Checkout, wantsApplePay: boolean): Promise<Way | undefined> {
  const { APPLEPAY } = paymentModes;
  const hasApplePay = wantsApplePay && checkout.modes.some(({ code }) => code === APPLEPAY);
  if (hasApplePay && (await ApplePay.isOffered().catch(() => false))) return { mode: APPLEPAY };
  const { mode, cardId, pricedBin, cardSaving } = checkout;
  if (!isCardMode(mode)) return undefined;
  const card = firstCard(checkout);
  if (card) return card.id === cardId || card.bin === pricedBin ? undefined : { mode, card };
  // A card that was typed on an earlier visit is gone, and its discount with it.
  return pricedBin !== '' || (isHybris && cardSaving > 0) ? { mode } : undefined;
}

interface Settings {
  fromGiftCard: boolean;
  preSelectedApplePay: boolean;
}

/** What is to be paid, and with what. The back end's answer is the truth; a choice on its way is shown at once. */
export function usePayment({ fromGiftCard, preSelectedApplePay }: Settings) {
  const store = useStore<RootState>();
  const found = useSelector(till.read);
  const checkout = useMemo(() => {
    if (!found || !fromGiftCard) return found;
    const taken = ConfigHelper.getGiftCardSupportedPaymentModes();
    return { ...found, modes: found.modes.filter(({ code }) => taken.includes(code)) };
  }, [found, fromGiftCard]);
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [choice, setChoice] = useState<Choice>();
  const [typed, setTyped] = useState<TokenisedCard[]>([]);
  const [changes, setChanges] = useState(0);
  const turn = useRef(0);
  const isArriving = useRef(true);

  const [load] = useState(() =>
    singleFlight(async () => {
      setLoading(true);
      setError('');
      await till.load().catch((failure) => setError(messageOf(failure)));
      setLoading(false);
      if (!isArriving.current) return;
      const loaded = till.read(store.getState());
      const way = loaded && (await firstWay(loaded, preSelectedApplePay));
      isArriving.current = loaded === null;
      // Whoever was quicker has chosen.
      if (way && turn.current === 0) await arrive.current(way);
    }),
  );
  useEffect(() => {
    load();
  }, [load]);

  /** Every change that is under way makes the amounts doubtful, and so does one whose answer was lost. */
  const during = useCallback(async (change: Promise<void>): Promise<string> => {
    setChanges((count) => count + 1);
    let seen: Promise<unknown> | undefined;
    try {
      await change;
      return '';
    } catch (failure) {
      if (!isRefused(failure)) seen = till.lookAgain().catch(() => undefined);
      return messageOf(failure);
    } finally {
      // The shopper reads at once what went wrong.
      Promise.resolve(seen).then(() => setChanges((count) => count - 1));
    }
  }, []);

  const cards = [...typed.map(({ card }) => card), ...(checkout?.cards ?? [])];
  // Cash is taken back where other money has come to cover the order.
  const isCashDropped =
    choice?.mode === paymentModes.COD && changes === 0 && checkout?.mode !== paymentModes.COD;
  const chosen = isCashDropped ? undefined : choice;
  const mode = chosen?.mode ?? checkout?.mode ?? '';
  const cardId = chosen?.cardId ?? (checkout ? firstCard(checkout)?.id : undefined) ?? '';
  const card = isCardMode(mode) ? cards.find(({ id }) => id === cardId) : undefined;

  async function take({ mode: next, card: nextCard }: Way): Promise<void> {
    const before = choice;
    turn.current += 1;
    const mine = turn.current;
    const isMeant = () => mine === turn.current;
    setChoice({ mode: next, cardId: nextCard?.id ?? '' });
    const failure = await during(till.choose({ mode: next, card: nextCard }, isMeant));
    if (!isMeant() || !failure) return;
    setChoice(before);
    AlertHelper.error({ message: failure });
  }

  const arrive = useLatest(take);

  return {
    checkout,
    error,
    isLoading,
    load,
    isChanging: changes > 0,
    during,
    mode,
    cards,
    card,
    /** A new card is being typed. */
    isTyping: mode === paymentModes.EMI || (isCardMode(mode) && !card),
    choose(next: string, nextCard?: PayingCard): Promise<void> {
      paymentEvents.modeChosen(next);
      return take({ mode: next, card: nextCard });
    },
    /** For code that runs after a wait: as the back end last told it. */
    now: () => till.read(store.getState()),
    recordOf: (id: string) => typed.find((one) => one.card.id === id)?.record,
    addTyped(tokenised: TokenisedCard): void {
      setTyped((others) => [tokenised, ...others]);
      setChoice({ mode, cardId: tokenised.card.id });
    },
  };
}

export type Payment = ReturnType<typeof usePayment>;
