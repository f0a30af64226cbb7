import { AppState } from 'react-native';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { LOST_ANSWER_TIMEOUT_MS, orderedCarts, type SentOrder } from '@/features/cart/services/orderedCarts';
import { fetchAhead } from '@/navigation/screenCode';
import { pause } from '@/platform/pause';
import type { OrderOutcome } from './orderOutcome';
import { PlaceOrderService } from './PlaceOrderService';
import type { OrderSecrets, PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { reportOrder } from './reportOrder';
import { tellOfOrder, tellOfPayment } from './tellOfOrder';

const SECOND = 1000;
/** Time until an order shows up, once the back end or the shopper has ended the payment. */
const ENDED_PAYMENT_TIMEOUT_MS = 3 * SECOND;
/** Time until an order shows up after the shopper has closed the app on a bank's page. */
const BANK_PAGE_TIMEOUT_MS = 30 * SECOND;
/** Time between two looks for an order while its answer or a bank's page is awaited. */
const LOOK_PAUSE = 5 * SECOND;
/** The shopper also hears of an order that comes late. */
const LATE_TIMEOUT_MS = 600 * SECOND;
const LONGEST_PAUSE = 15 * SECOND;
/** Time until the page with the outcome is surely drawn, also on a busy phone. */
const SAVE_PAUSE = 2 * SECOND;

const { begin, find, isHere, keep, move, save } = orderedCarts;

type Listener = (outcome: OrderOutcome) => unknown;
const listeners = new Map<string, Listener>();

/** Orders that the shop may still answer, by the time they were sent. */
const unanswered = new Set<number>();

/** Finds out what became of an order. Returns undefined when nothing is new, or when another shopper has the phone. */
async function lookUp(order: SentOrder): Promise<OrderOutcome | undefined> {
  if (!isHere(order)) return undefined;
  const outcome = await PlaceOrderService.lookUp(order.wish, order.shopper === '');
  // A guest's cart only shows that it was ordered. The order itself comes with the shop's answer.
  const isLeftToAnswer = unanswered.has(order.sentAt) && !outcome.order;
  const isLeftToRead = outcome.isUnread && Date.now() < order.until;
  if (!isHere(order) || isLeftToAnswer) return undefined;
  return isLeftToRead ? { kind: 'unknown' } : outcome;
}

/**
 * Removes an order that the shopper knows about from the phone. If the back end has ended the session meanwhile, the
 * confirmation was gone at once: its shopper hears of the order again.
 */
async function forgetTold(order: SentOrder, { kind }: OrderOutcome): Promise<void> {
  const isOrdered = kind === 'placed' || kind === 'pending';
  const isMissed =
    isOrdered && order.shopper !== '' && !isHere(order) && (await orderedCarts.isStored(order));
  await (isMissed ? keep(order).then(pollUntilKnown) : save());
}

/**
 * Tells the shopper about the outcome, on the payment step or elsewhere. The phone forgets the order only afterwards,
 * so that a shopper who closes the app at that moment hears of it at the next start. An order that may still come is
 * followed further.
 */
async function announceOutcome(
  order: SentOrder,
  outcome: OrderOutcome,
  told?: SentOrder['told'],
): Promise<void> {
  const { wish, shopper } = order;
  const next = told && { ...order, told, until: Date.now() + LATE_TIMEOUT_MS };
  if (!(await move(order, next))) return;
  reportOrder(wish, outcome);
  const guestToken = shopper === '' ? await PlaceOrderService.guestTokenOf(wish.cartId) : undefined;
  const listener = listeners.get(wish.cartId) ?? ((news: OrderOutcome) => tellOfOrder(wish, news));
  await listener({ ...outcome, guestToken });
  pause(SAVE_PAUSE).then(() => forgetTold(order, outcome));
}

const forget = (order: SentOrder): Promise<void> => move(order).then(save);

/** What a look at the shop shows. "making": paid for, or begun by the shop for so long that it will come. */
type Finding = 'known' | 'making' | 'notOrdered' | 'nothing';

function findingOf({ isPaid, until }: SentOrder, { kind, order }: OrderOutcome): Finding {
  const late = Date.now() - until;
  if (kind !== 'open' && kind !== 'unknown') return 'known';
  if (isPaid || (order && late >= LOST_ANSWER_TIMEOUT_MS)) return 'making';
  // Closing the bank's page doesn't end an order that the shop has begun to make.
  return kind === 'open' && !order && late >= 0 ? 'notOrdered' : 'nothing';
}

type Step = (order: SentOrder, outcome: OrderOutcome) => Promise<void>;

const announcePending: Step = (order, outcome) =>
  announceOutcome(order, { ...outcome, kind: 'pending' }, 'pending');

/** What follows from a finding, by what the shopper has been told so far. Without an entry, polling goes on. */
const nextStep: Record<NonNullable<SentOrder['told']> | 'nothing', Partial<Record<Finding, Step>>> = {
  nothing: {
    known: (order, outcome) => announceOutcome(order, outcome),
    making: announcePending,
    notOrdered: (order, outcome) => announceOutcome(order, outcome, 'open'),
  },
  open: {
    known: (order, outcome) => announceOutcome(order, outcome),
    making: announcePending,
    notOrdered: forget,
  },
  pending: {
    async known(order, outcome) {
      await forget(order);
      // Until now the basket still had these goods.
      await forgetCart(order.wish.cartId);
      if (outcome.kind !== 'placed' || !outcome.order) return;
      reportOrder(order.wish, outcome);
      tellOfPayment(order.wish, outcome.order);
    },
  },
};

/** Looks once for an order, and tells the shopper what is new. */
async function checkOnce(order: SentOrder): Promise<void> {
  const outcome = await lookUp(order);
  if (outcome) await nextStep[order.told ?? 'nothing'][findingOf(order, outcome)]?.(order, outcome);
}

/** Ends early when the app comes to the front. */
const pauseOrReturn = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && end());
  });

const polled = new Set<number>();

/** Looks for an order until its outcome is known. Those of another shopper wait until that shopper is back. */
async function pollUntilKnown({ sentAt }: SentOrder): Promise<void> {
  if (polled.has(sentAt)) return;
  polled.add(sentAt);
  let order = await find(sentAt);
  for (let wait = SECOND; order; wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    await checkOnce(order);
    await pauseOrReturn(wait);
    order = await find(sentAt);
    // The shopper knows of it, and may go on.
    if (order?.told === 'pending' && Date.now() >= order.until) break;
  }
  polled.delete(sentAt);
}

/**
 * Looks for an order while its answer or a bank's page is awaited. Neither is certain: the connection may break, or the
 * shopper confirms in the bank's own app.
 */
async function pollWhileAwaited(order: SentOrder, wasOrdered = false): Promise<void> {
  await pause(LOOK_PAUSE);
  if ((await find(order.sentAt)) !== order) return;
  const outcome = await lookUp(order);
  const isOrdered = outcome?.kind === 'placed' || (outcome?.kind === 'pending' && !outcome.order);
  // Without the order itself, one more round is awaited: the bank's page may still bring it.
  const isDue = isOrdered && (outcome.order || wasOrdered);
  await (isDue ? announceOutcome(order, outcome) : pollWhileAwaited(order, isOrdered));
}

/** How an order is looked for when its answer leaves something open. */
function waitAfter({ kind, order, hasFinished }: OrderOutcome): Partial<SentOrder> | undefined {
  const until = (time: number) => Date.now() + time;
  // The shop may have the order already.
  if (kind === 'pending' && !order) return { until: until(LATE_TIMEOUT_MS), isPaid: true, told: undefined };
  // A shopper who comes back from a bank's page waits for news, whatever was told before.
  if (kind === 'gateway' || hasFinished) return { until: until(ENDED_PAYMENT_TIMEOUT_MS), told: undefined };
  return kind === 'unknown' ? { until: until(LOST_ANSWER_TIMEOUT_MS) } : undefined;
}

/** Uses the shop's answer, or that of the bank's page, unless a look at the cart was quicker. */
async function applyAnswer({ sentAt }: SentOrder, outcome: OrderOutcome): Promise<void> {
  const order = await find(sentAt);
  if (!order || order.told === 'pending') return;
  const listener = listeners.get(order.wish.cartId);
  if (outcome.kind === 'gateway' && listener) {
    const atBank = await keep({ ...order, until: Date.now() + BANK_PAGE_TIMEOUT_MS });
    listener(outcome);
    pollWhileAwaited(atBank);
    return;
  }
  const wait = waitAfter(outcome) ?? (isHere(order) ? undefined : waitAfter({ kind: 'unknown' }));
  await (wait ? pollUntilKnown(await keep({ ...order, ...wait })) : announceOutcome(order, outcome));
}

/**
 * All sent orders, from the press of the button until the shopper knows the outcome: on the payment step, elsewhere
 * in the shop, or at the next start. No order is ever placed again to find out. `orderedCarts` keeps their list.
 */
export const sentOrders = {
  /** Sends the news about a cart's orders to `listener`, instead of showing them to the shopper. */
  listen(cartId: string, listener: Listener): () => void {
    listeners.set(cartId, listener);
    return () => {
      if (listeners.get(cartId) === listener) listeners.delete(cartId);
    };
  },

  async send(wish: PlaceOrderRequest, secrets: OrderSecrets): Promise<void> {
    fetchAhead('OrderConfirmationScreen');
    const order = await begin(wish);
    unanswered.add(order.sentAt);
    pollWhileAwaited(order);
    const answer = await PlaceOrderService.place(wish, secrets);
    unanswered.delete(order.sentAt);
    await applyAnswer(order, answer);
  },

  /** Called with the answer of the bank's page; without one when the shopper closed it. */
  async comeBack(
    cartId: string,
    answer: OrderOutcome = { kind: 'unknown', hasFinished: true },
  ): Promise<void> {
    const order = await orderedCarts.of(cartId);
    if (order) await applyAnswer(order, answer);
  },

  /** Checks an awaited order again, even when the shopper was told that its payment is pending. */
  async lookAgain(cartId: string): Promise<void> {
    const order = await orderedCarts.of(cartId);
    if (!order) return;
    const again = await keep({ ...order, told: undefined });
    await checkOnce(again);
    await pollUntilKnown(again);
  },

  /** Continues with the orders of the last run. */
  async resume(): Promise<void> {
    orderedCarts.reload();
    // Saving also removes orders that are too old.
    await save();
    for (const order of await orderedCarts.all()) pollUntilKnown(order);
  },
};
