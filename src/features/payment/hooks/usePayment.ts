import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { isCardMode } from '@/features/orders/payment/paymentModes';
import { messageOf } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import type { Checkout, PayingCard } from '../Checkout';
import { paymentEvents } from '../paymentEvents';
import type { TokenisedCard } from '../TillTypes';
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

/** What is to be paid, and with what. The back end's answer is the truth; a choice on its way is shown at once. */
export function usePayment() {
  const store = useStore<RootState>();
  const checkout = useSelector(till.read);
  const [error, setError] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [choice, setChoice] = useState<Choice>();
  const [typed, setTyped] = useState<TokenisedCard[]>([]);
  const [changes, setChanges] = useState(0);
  const turn = useRef(0);

  const [load] = useState(() =>
    singleFlight(async () => {
      setLoading(true);
      setError('');
      await till.load().catch((failure) => setError(messageOf(failure)));
      setLoading(false);
    }),
  );
  useEffect(() => {
    load();
  }, [load]);

  /** Every change that is under way makes the amounts doubtful. */
  const during = useCallback(async (change: Promise<void>): Promise<string> => {
    setChanges((count) => count + 1);
    try {
      await change;
      return '';
    } catch (failure) {
      return messageOf(failure);
    } finally {
      setChanges((count) => count - 1);
    }
  }, []);

  const cards = [...typed.map(({ card }) => card), ...(checkout?.cards ?? [])];
  const mode = choice?.mode ?? checkout?.mode ?? '';
  const cardId = choice?.cardId ?? (checkout ? firstCard(checkout)?.id : undefined) ?? '';
  const card = isCardMode(mode) ? cards.find(({ id }) => id === cardId) : undefined;

  async function choose(next: string, nextCard?: PayingCard): Promise<void> {
    const before = choice;
    turn.current += 1;
    const mine = turn.current;
    const isMeant = () => mine === turn.current;
    setChoice({ mode: next, cardId: nextCard?.id ?? '' });
    paymentEvents.modeChosen(next);
    const failure = await during(till.choose({ mode: next, card: nextCard }, isMeant));
    if (!isMeant() || !failure) return;
    setChoice(before);
    AlertHelper.error({ message: failure });
  }

  // A preferred card may have a price of its own, which nobody has asked for yet.
  const first = checkout && !choice && card && !card.isTyped ? card : undefined;
  const isPriceDue = first !== undefined && checkout?.cardId === '' && checkout.pricedBin !== first.bin;
  useEffect(() => {
    if (isPriceDue && first) during(till.priceForCard(first.bin));
  }, [isPriceDue, first?.bin, during, first]);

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
    isTyping: isCardMode(mode) && !card,
    choose,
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
