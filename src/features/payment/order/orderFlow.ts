import { forgetCart } from '@/features/cart/services/forgetCart';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { GiftCardActions } from '@/features/giftCards/state/GiftCardActions';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { wayCodes } from '@/features/orders/waysToPay';
import { closeCheckout } from '@/features/shipping/closeCheckout';
import { dispatch } from '@/store/dispatch';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { CheckoutService } from '../checkout/CheckoutService';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import { paymentEvents } from '../paymentEvents';
import { openGateway } from '../ways/openGateway';
import { changedBasket, failureText, noOrderYet, type Problem } from './failureText';
import { type Gathered, gatherOrder, type Missing, type Step } from './gatherOrder';
import { mendElsewhere } from './mendElsewhere';
import type { OrderOutcome } from './orderOutcome';
import { sentOrders } from './sentOrders';

/** Stage of the payment. A new one can only begin when it is idle. "gateway": the bank's page is open. */
export type Stage = 'idle' | 'checking' | 'sent' | 'gateway' | 'done';

/** What the payment step shows of its order. */
export interface Shown {
  stage: Stage;
  missing?: Missing;
  problem?: Problem;
  /** Security code as typed for the saved card with that id. */
  typed: { cardId: string; cvv: string };
}

export const AT_REST: Shown = { stage: 'idle', typed: { cardId: '', cvv: '' } };

async function confirm({ navigation, payment, params }: Step, outcome: OrderOutcome): Promise<void> {
  const { kind, order, guestToken } = outcome;
  const { promise: deliveryEstimateMessage, ids } = payment.now() ?? {};
  const cartId = ids?.cartId ?? '';
  // The confirmation page reads the order from the store; null, so that it doesn't show the previous one.
  dispatch(OrderActions.orderPlaced(order ? { deliveryEstimateMessage, ...order } : null));
  const { isLoggedInFromCart = false } = params;
  closeCheckout(navigation, {
    name: 'orderConfirmation',
    params: { cartId, isLoggedInFromCart, isPendingPayment: kind === 'pending', guestToken },
  });
  if (params.fromGiftCard) dispatch(GiftCardActions.forgetGiftCards());
  await forgetCart(cartId);
}

/**
 * The payment from the press of the button to the confirmation, or back to the step. `now` returns what the step knows
 * at that moment, and `show` draws what has changed.
 */
export function orderFlow(now: () => Step, show: (news: Partial<Shown>) => void) {
  let stage: Stage = 'idle';
  let endCheck = (): void => {};
  /** The typed card. Its form keeps it until the order has ended. */
  let typedCard: TokenisedCard | undefined;

  const cartIdNow = (): string => now().payment.checkout?.ids.cartId ?? '';

  function enter(next: Stage): void {
    stage = next;
    show({ stage });
  }

  async function pay(): Promise<void> {
    // A second press during the first is ignored.
    if (stage !== 'idle') return;
    const { payment } = now();
    const cartId = cartIdNow();
    enter('checking');
    show({ missing: undefined, problem: undefined });
    if (await orderedCarts.isHeld(cartId)) {
      enter('sent');
      return sentOrders.lookAgain(cartId);
    }
    endCheck = orderedCarts.beginCheck();
    const sent = send(await gatherOrder(payment, now).catch((): Gathered => ({})));
    // From here on, the sent order keeps the basket as it is.
    endCheck();
    await sent;
  }

  async function send({ order, typed, missing, problem, code }: Gathered): Promise<void> {
    // The shopper has left, or an earlier order has turned up.
    if (stage !== 'checking') return;
    const { consent, navigation, params, payment } = now();
    typedCard = typed;
    if (order) {
      enter('sent');
      consent.keep(payment.now()?.cart);
      startPerformanceTracking(PagePerfBreakPoints.PAYMENT_TO_THANKYOU);
      return sentOrders.send(order.wish, order.secrets);
    }
    enter('idle');
    endTyping();
    show({ missing, problem });
    if (code) mendElsewhere(code, { navigation, params });
  }

  /** Handles a new outcome of the cart's order. */
  async function hear(outcome: OrderOutcome): Promise<void> {
    if (outcome.kind === 'gateway') return openBank(outcome);
    show({ typed: AT_REST.typed });
    const isOrder = outcome.kind === 'placed' || outcome.kind === 'pending';
    enter(isOrder ? 'done' : 'idle');
    return isOrder ? confirm(now(), outcome) : payAgain(outcome);
  }

  function openBank(outcome: OrderOutcome): void {
    const { navigation, payment } = now();
    const { wayCode } = payment;
    const cartId = cartIdNow();
    enter('gateway');
    openGateway(outcome, { navigation, wayCode, comeBack: (answer) => comeBack(cartId, answer) });
  }

  function comeBack(cartId: string, answer?: OrderOutcome): void {
    enter('sent');
    sentOrders.comeBack(cartId, answer);
  }

  /** Lets the shopper pay again after a failure. */
  async function payAgain({ kind, code = '', params: named }: OrderOutcome): Promise<void> {
    const { navigation, payment, params } = now();
    const card = typedCard?.card ?? payment.card;
    endTyping();
    if (kind === 'refused' && card?.isCodeTaken) payment.forgetTyped(card);
    const seen = payment.now();
    show({ problem: kind === 'open' ? noOrderYet() : failureText(code, seen) });
    if (kind === 'refused') paymentEvents.failed(code);
    const isMendedElsewhere = mendElsewhere(code, { navigation, params, cart: seen?.cart, named });
    await CheckoutService.recover({ wayCode: payment.wayCode, card }).catch(() => {});
    if (isMendedElsewhere) return;
    await payment.load();
    if (kind === 'refused' && payment.now()?.total !== seen?.total) show({ problem: changedBasket() });
  }

  /** A typed card stays selectable, except with monthly instalments: they need their plan each time. */
  function endTyping(): void {
    const { form, payment } = now();
    const card = typedCard;
    typedCard = undefined;
    if (!card) return;
    form.current?.clear();
    if (payment.wayCode !== wayCodes.EMI) payment.addTyped(card);
  }

  return {
    /** Starts with the step. Returns the clean-up for its end. */
    begin(): () => void {
      enter('idle');
      return () => {
        // A link may close the bank's page together with this one.
        if (stage === 'gateway') comeBack(cartIdNow());
        endCheck();
        stage = 'done';
      };
    },
    pay,
    hear,
    /** True while the cart has certainly not been ordered. */
    isOpen: (): boolean => stage === 'idle' || stage === 'checking',
  };
}
