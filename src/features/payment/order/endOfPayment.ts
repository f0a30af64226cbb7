import type { SentOrder } from '@/features/cart/services/ordersAwaitingOutcome';
import { isCashWay, isPaidByCard, isPaidOnPage } from '@/features/orders/waysToPay';
import { isHybris } from '@/root';

// How a payment ends is decided here alone: from what the app knows to what the shopper hears. Nothing here waits or asks.

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/**
 * What the app last heard of a payment that has no end yet, with the time that an order then has to show up before the
 * shopper hears that there is none.
 */
const stages = {
  /** The response is awaited, was lost, or can't be read. */
  unanswered: 2 * MINUTE,
  /** Nothing more will come: the back end has failed, or the shopper has closed the bank's page. */
  stopped: 3 * SECOND,
  /** The payment was refused. The shop may still show the order that it had made before. */
  refused: 3 * SECOND,
  /** The bank's page is open. Only that page, or the shopper, closes it. */
  gateway: Number.POSITIVE_INFINITY,
  /** The shop has taken the order, whose number or question for a code is still awaited. */
  accepted: 15 * SECOND,
  /** The bank has accepted the payment, even if the shop doesn't know it yet. */
  authorized: 10 * MINUTE,
};

export type Stage = keyof typeof stages;

interface EndingFacts {
  /** True when the shopper sees a confirmation. Otherwise the goods can be paid again. */
  isOrdered: boolean;
  /** What the shopper has seen, if the app goes on asking for the order. */
  shownEnding?: SentOrder['shownEnding'];
  /** The reason, unless the back end gives one. */
  problem?: 'noOrderYet' | 'notConfirmed' | 'basketGone';
}

/** What the shopper hears. */
const endings = {
  placed: { isOrdered: true },
  /** There is an order, and its payment is being checked. */
  pending: { isOrdered: true, shownEnding: 'pending' },
  /** The payment was accepted, or the order begun, so that it will come. Looks like "pending". */
  expected: { isOrdered: true, shownEnding: 'expected' },
  /** No order was made of the cart so far. */
  open: { isOrdered: false, shownEnding: 'open', problem: 'noOrderYet' },
  /** The bank's page was left, and nothing tells yet whether the goods are paid. */
  unconfirmed: { isOrdered: false, shownEnding: 'open', problem: 'notConfirmed' },
  /** The cart was gone before its order could be sent. Another phone of the shopper may have ordered it. */
  basketGone: { isOrdered: false, problem: 'basketGone' },
  /** The app goes on asking, as the shop may need a while to open the cart again. */
  refused: { isOrdered: false, shownEnding: 'open' },
} satisfies Record<string, EndingFacts>;

export type Ending = keyof typeof endings;

export const factsOf = (ending: Ending): EndingFacts => endings[ending];

export const isOrdered = (ending: Ending): boolean => endings[ending].isOrdered;

export const hasEnded = <Outcome extends { kind: Ending | Stage }>(
  outcome: Outcome,
): outcome is Outcome & { kind: Ending } => outcome.kind in endings;

/** What the back end says of a cart after its order was sent. "used": it has become an order, of which nothing is known. */
export type CartState =
  'open' | 'submitting' | 'awaitsPayment' | 'listed' | 'ordered' | 'underway' | 'used' | 'unread';

export interface SentCart {
  state: CartState;
  /** The order as the back end sends it. */
  order?: Record<string, unknown>;
  /** True when the order exists but can't be loaded yet: its number is unknown, and whether it needs a code. */
  isOrderLate?: boolean;
}

type SentFacts = Pick<SentOrder, 'request' | 'stage' | 'stageAt' | 'shownEnding' | 'cartAtBank'>;

/** What is known of the payment. "asked": it needs the page of a bank, and nothing proves that somebody has paid there. */
type Payment = 'sent' | 'asked' | 'accepted' | 'authorized';

/** What the shopper hears, by the cart and by what is known of the payment. Without an entry, the app goes on asking. */
const conclusions: Record<CartState | 'due', Partial<Record<Payment, Ending>>> = {
  /** There is still time for the order to be made, or to load. */
  due: { authorized: 'expected' },
  /** A shop that hasn't made the order of an authorized payment by now won't: the goods may be sold out. */
  open: { sent: 'open', asked: 'unconfirmed', accepted: 'expected', authorized: 'unconfirmed' },
  submitting: { sent: 'expected', asked: 'unconfirmed', accepted: 'expected', authorized: 'pending' },
  /** Its order is there, and the payment is awaited or being checked. A refusal may replace such a cart, too. */
  awaitsPayment: { sent: 'pending', asked: 'unconfirmed', accepted: 'expected', authorized: 'pending' },
  /** Its order is there, and doesn't tell whether it is paid. */
  listed: { sent: 'pending', asked: 'unconfirmed', accepted: 'placed', authorized: 'placed' },
  /** Its order is placed, and paid unless that is due at the door. */
  ordered: { sent: 'placed', asked: 'unconfirmed', accepted: 'placed', authorized: 'placed' },
  /** Its goods are ready, sent or handed over. No shop does that with an unpaid order. */
  underway: { sent: 'placed', asked: 'placed', accepted: 'placed', authorized: 'placed' },
  used: { sent: 'pending', asked: 'unconfirmed', accepted: 'expected', authorized: 'pending' },
  unread: { accepted: 'expected', authorized: 'expected' },
};

/**
 * Carts that prove a payment, with what they must have been when the bank's page opened. Shops may make the order before
 * it is paid, so what was there already proves nothing.
 */
const proofs: Partial<Record<CartState, readonly CartState[]>> = {
  used: ['open'],
  listed: ['open', 'awaitsPayment'],
  ordered: ['open', 'submitting', 'awaitsPayment', 'used'],
};

function findPayment({ request, stage, cartAtBank }: SentFacts, state: CartState): Payment {
  if (stage === 'accepted' || stage === 'authorized') return stage;
  if (cartAtBank) return proofs[state]?.includes(cartAtBank) ? 'authorized' : 'asked';
  const { orderCode, paymentMode } = request;
  // Without the response, the page that takes such a payment has never opened. A card doesn't always need one.
  const isPageDue = isPaidOnPage(paymentMode)
    ? state !== 'open'
    : isPaidByCard(paymentMode) && state === 'awaitsPayment';
  return isPageDue && !orderCode ? 'asked' : 'sent';
}

/** Decides how a payment has ended. Undefined while that is open, or when the shopper knows it already. */
export function decideEnding(order: SentFacts, { state, isOrderLate }: SentCart): Ending | undefined {
  const { request, stage, stageAt, shownEnding } = order;
  // Until its order loads, a cart proves no more than that there is one.
  const payment = findPayment(order, isOrderLate ? 'used' : state);
  // A merge removes carts, too: until its order is found, a paid cart that has gone counts as open.
  const isGone = state === 'used' && isOrderLate && payment === 'authorized';
  if (isGone) return decideEnding({ ...order, stage: 'authorized' }, { state: 'open' });
  // Closing the bank's page doesn't end an order that the shop has begun to make.
  const isBegun = stage === 'stopped' && (state === 'submitting' || (isOrderLate && !order.cartAtBank));
  const isTimeOver = Date.now() - stageAt >= stages[isBegun ? 'unanswered' : stage];
  const isDue = !isTimeOver && (isOrderLate || ['open', 'submitting', 'unread'].includes(state));
  const conclusion = conclusions[isDue ? 'due' : state][payment];
  const isPaidInAdvance = request.total > 0 && !isCashWay(request.paymentMode);
  const ending = conclusion === 'pending' && !isPaidInAdvance ? 'placed' : conclusion;
  if (!ending) return undefined;
  // An order is news at once, even after the shopper heard that there was none.
  if (isOrdered(ending)) return ending === shownEnding ? undefined : ending;
  // That there is none is told once its time is over, also after one was promised; not if it was there, as its shopper may
  // have cancelled it, or while its cart is still gone. Broadleaf may keep the cart open while a payment is checked.
  const wasOrderThere = shownEnding === 'pending' && (!isHybris || request.orderCode || state !== 'open');
  return isTimeOver && shownEnding !== 'open' && !wasOrderThere ? ending : undefined;
}
