import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { GiftCardActions } from '@/features/giftCards/state/GiftCardActions';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { paymentModes } from '@/features/orders/waysToPay';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import type { AddCardFormHandle } from '../card/AddCardForm';
import type { useConsent } from '../card/useConsent';
import { CheckoutService } from '../checkout/CheckoutService';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import type { Payment } from '../checkout/usePayment';
import type { PaymentParams } from '../PaymentParams';
import { paymentEvents } from '../paymentEvents';
import { openGateway } from '../ways/openGateway';
import { changedBasket, failureText, noOrderYet, type Problem } from './failureText';
import { type Gathered, gatherOrder, type Missing, type Step } from './gatherOrder';
import { mendElsewhere } from './mendElsewhere';
import { openConfirmation } from './openConfirmation';
import type { OrderOutcome } from './orderOutcome';
import { sentOrders } from './sentOrders';

/** Stage of the payment. A new one can only begin when it is idle. */
export type Stage = 'idle' | 'checking' | 'sent' | 'gateway' | 'done';

/** Milliseconds that a shopper waits without a way out. */
const TIMEOUT_MS = 6000;

interface Needs extends Omit<Step, 'form' | 'hasConsent' | 'cvv' | 'params'> {
  navigation: AppNavigation;
  payment: Payment;
  form: RefObject<AddCardFormHandle | null>;
  consent: ReturnType<typeof useConsent>;
}

/** The place-order button: everything from its press to the confirmation, or back to the step. */
export function usePlaceOrder(needs: Needs) {
  const dispatch = useDispatch();
  const params = useParams<PaymentParams>();
  const [stage, setStage] = useState<Stage>('idle');
  const [isLate, setLate] = useState(false);
  const [missing, setMissing] = useState<Missing>();
  const [problem, setProblem] = useState<Problem>();
  const [typed, setTyped] = useState({ cardId: '', cvv: '' });
  // Each card has its own security code.
  const cvv = typed.cardId === needs.payment.card?.id ? typed.cvv : '';
  const latest = useLatest({ ...needs, cvv, params });
  /** The current value, ahead of the drawn one. */
  const current = useRef<Stage>('idle');
  const isAt = useCallback((one: Stage): boolean => current.current === one, []);
  const enter = useCallback((next: Stage): void => {
    current.current = next;
    setStage(next);
  }, []);

  const endCheck = useRef(() => {});
  /** Stays in its form until the order has ended. */
  const typedCard = useRef<TokenisedCard>(undefined);
  /** Typed data stays, except for cards with monthly instalments: they need their plan each time. */
  function endTyping(): void {
    const { form, payment } = latest.current;
    const card = typedCard.current;
    typedCard.current = undefined;
    if (!card) return;
    form.current?.clear();
    if (payment.mode !== paymentModes.EMI) payment.addTyped(card);
  }

  function show({ missing, problem, code }: Gathered): void {
    const { navigation, params } = latest.current;
    setMissing(missing);
    setProblem(problem);
    if (code) mendElsewhere(code, { navigation, params });
  }

  /** The cart is the shopper's again. */
  async function payAgain({ kind, code = '', params: named }: OrderOutcome): Promise<void> {
    const { navigation, payment, params } = latest.current;
    const card = typedCard.current?.card ?? payment.card;
    endTyping();
    if (kind === 'refused' && card?.isCodeTaken) payment.forgetTyped(card);
    const seen = payment.now();
    setProblem(kind === 'open' ? noOrderYet() : failureText(code, seen));
    if (kind === 'refused') paymentEvents.failed(code);
    const isMendedElsewhere = mendElsewhere(code, { navigation, params, cart: seen?.cart, named });
    await CheckoutService.recover({ mode: payment.mode, card }).catch(() => {});
    if (isMendedElsewhere) return;
    await payment.load();
    if (kind === 'refused' && payment.now()?.total !== seen?.total) setProblem(changedBasket());
  }

  async function confirm({ kind, order, guestToken }: OrderOutcome): Promise<void> {
    const { navigation, payment, params } = latest.current;
    const { promise: deliveryEstimateMessage, ids } = payment.now() ?? {};
    const { isFromBasket = false, isLoggedInFromCart = false, fromGiftCard = false } = params;
    // The confirmation page reads it from there. An unknown order must not look like the last one.
    dispatch(OrderActions.orderPlaced(order ? { deliveryEstimateMessage, ...order } : null));
    openConfirmation(navigation, {
      isFromBasket,
      isLoggedInFromCart,
      fromGiftCard,
      primaryPaymentModeExp: params.showPrimaryPaymentMode ?? false,
      response: order,
      isPendingPayment: kind === 'pending',
      guestToken,
    });
    if (fromGiftCard) dispatch(GiftCardActions.forgetGiftCards());
    await forgetCart(ids?.cartId ?? '');
  }

  function hear(outcome: OrderOutcome): Promise<void> | undefined {
    const { navigation, payment, params } = latest.current;
    if (outcome.kind === 'gateway') {
      enter('gateway');
      openGateway(outcome, { navigation, mode: payment.mode, params, comeBack: comeBack.current });
      return undefined;
    }
    setTyped({ cardId: '', cvv: '' });
    const isOrder = outcome.kind === 'placed' || outcome.kind === 'pending';
    enter(isOrder ? 'done' : 'idle');
    return isOrder ? confirm(outcome) : payAgain(outcome);
  }

  const cartId = needs.payment.checkout?.ids.cartId ?? '';
  const hearing = useLatest(hear);
  const comeBack = useLatest((told?: OrderOutcome): void => {
    enter('sent');
    sentOrders.comeBack(cartId, told);
  });
  useEffect(
    () => (cartId ? sentOrders.listen(cartId, (outcome) => hearing.current(outcome)) : undefined),
    [cartId, hearing],
  );
  useEffect(() => {
    enter('idle');
    return () => {
      // A link may take the bank's page away together with this one.
      if (isAt('gateway')) comeBack.current();
      endCheck.current();
      current.current = 'done';
    };
  }, [isAt, enter, comeBack]);
  useEffect(() => {
    if (stage !== 'sent') return;
    const timer = setTimeout(() => setLate(true), TIMEOUT_MS);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [stage]);

  async function pay(): Promise<void> {
    // A second press while the first is under way is the same press.
    if (!isAt('idle')) return;
    const { payment } = latest.current;
    enter('checking');
    show({});
    if (await orderedCarts.isHeld(cartId)) {
      enter('sent');
      return sentOrders.lookAgain(cartId);
    }
    endCheck.current = orderedCarts.beginCheck();
    const gathered = await gatherOrder(payment, () => {
      const { form, consent, ...step } = latest.current;
      return { ...step, form: form.current, hasConsent: consent.isGiven };
    }).catch((): Gathered => ({}));
    const sent = send(gathered);
    // From here on, the sent order keeps the basket as it is.
    endCheck.current();
    await sent;
  }

  async function send(gathered: Gathered): Promise<void> {
    // The shopper has left, or an earlier order has turned up.
    if (!isAt('checking')) return;
    const { order } = gathered;
    typedCard.current = gathered.typed;
    if (!order) {
      enter('idle');
      endTyping();
      return show(gathered);
    }
    enter('sent');
    const { consent, payment } = latest.current;
    consent.keep(payment.now()?.cart);
    startPerformanceTracking(PagePerfBreakPoints.PAYMENT_TO_THANKYOU);
    await sentOrders.send(order.wish, order.secrets);
  }

  return {
    stage,
    /** True when the shopper no longer has to wait for the answer. */
    isLate,
    missing,
    problem,
    closeProblem: () => setProblem(undefined),
    /** Starts again with another way to pay. The code of a card that was just typed is kept. */
    beginWith(cardId = '', code = ''): void {
      setProblem(undefined);
      setMissing(undefined);
      setTyped({ cardId, cvv: code });
    },
    cvv,
    onCVVChanged(text: string): void {
      setTyped({ cardId: needs.payment.card?.id ?? '', cvv: text });
      if (missing === 'cvv') setMissing(undefined);
    },
    pay,
    /** True when nothing of the cart has been ordered, or may have been. */
    isOpen: (): boolean => isAt('idle') || isAt('checking'),
  };
}
