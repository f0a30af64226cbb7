import { AppState } from 'react-native';
import { forgetCart } from '@/features/cart/services/forgetCart';
import {
  LOST_RESPONSE_TIMEOUT_MS,
  type SentOrder,
  unfinishedOrders,
} from '@/features/cart/services/unfinishedOrders';
import { confirmationEvents } from '@/features/confirmation/services/confirmationEvents';
import { readOrder } from '@/features/orders/services/readOrder';
import { fetchAhead } from '@/navigation/screenCode';
import { pause } from '@/platform/pause';
import type { OrderOutcome } from './orderOutcome';
import { PlaceOrderService } from './PlaceOrderService';
import type { OrderSecrets, PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { reportOrderOutcome } from './reportOrderOutcome';
import { showOutcomeAndUpdateCart, updateOpenConfirmation } from './showOutcomeAndUpdateCart';

const SECOND = 1000;
/** Time until an order shows up, once the back end or the shopper has ended the payment. */
const ENDED_PAYMENT_TIMEOUT_MS = 3 * SECOND;
/** Time until an order shows up after the shopper has closed the app on a bank's page. */
const BANK_PAGE_TIMEOUT_MS = 30 * SECOND;
/** The shopper also hears of an order that comes late. */
const LATE_TIMEOUT_MS = 600 * SECOND;
/** Time between two polls while the response or a bank's page is awaited. */
const POLL_PAUSE_MS = 5 * SECOND;
const LONGEST_POLL_PAUSE_MS = 15 * SECOND;
/** Time until the page with the outcome is surely drawn, also on a busy phone. */
const REMOVAL_DELAY_MS = 2 * SECOND;

const { canPollOrder, findByCart, findBySentAt, removeOrder, replaceCachedOrder, saveList, saveOrder } =
  unfinishedOrders;

type Listener = (outcome: OrderOutcome) => unknown;
const listeners = new Map<string, Listener>();

/** Requests whose response is awaited, by the time they were sent. */
const openRequests = new Set<number>();

/** Finds out what became of an order. Returns undefined while only the response can tell it, or when another shopper has the phone. */
async function fetchOutcome(order: SentOrder): Promise<OrderOutcome | undefined> {
  if (!canPollOrder(order)) return undefined;
  const outcome = await PlaceOrderService.findOutcome(order.request, order.shopper === '');
  // A guest's cart only shows that it was ordered. The order itself comes with the response.
  const needsResponse = openRequests.has(order.sentAt) && !outcome.order;
  const isRetryDue = outcome.isOrderNotLoaded && Date.now() < order.until;
  if (!canPollOrder(order) || needsResponse) return undefined;
  return isRetryDue ? { kind: 'unknown' } : outcome;
}

/** True when the back end ended the session while the confirmation opened, which was gone at once. */
const hasShopperMissedConfirmation = async (order: SentOrder, { kind }: OrderOutcome): Promise<boolean> =>
  (kind === 'placed' || kind === 'pending') &&
  order.shopper !== '' &&
  !canPollOrder(order) &&
  unfinishedOrders.isStored(order);

/** Orders may leave out what paid for them. */
const addOwnMoney = ({ ownMoney }: PlaceOrderRequest, order: object) => ({ ownMoney, ...order });

/**
 * Shows the outcome to the shopper, on the payment step or elsewhere, unless that has happened already. With a
 * `shownKind` the order may still come, and polling goes on. The phone stores the change of the order only afterwards,
 * so that a shopper who closes the app at that moment hears of it at the next start.
 */
async function showOutcomeOnce(
  order: SentOrder,
  outcome: OrderOutcome,
  shownKind?: SentOrder['shownKind'],
): Promise<void> {
  const { request, shopper } = order;
  const nextOrder = shownKind && { ...order, shownKind, until: Date.now() + LATE_TIMEOUT_MS };
  if (!(await replaceCachedOrder(order, nextOrder))) return;
  reportOrderOutcome(request, outcome);
  const guestToken = shopper === '' ? await PlaceOrderService.getGuestToken(request.cartId) : undefined;
  const listener =
    listeners.get(request.cartId) ?? ((latest: OrderOutcome) => showOutcomeAndUpdateCart(request, latest));
  const placedOrder = outcome.order && addOwnMoney(request, outcome.order);
  await listener({ ...outcome, order: placedOrder, guestToken });
  pause(REMOVAL_DELAY_MS).then(async () => {
    if (await hasShopperMissedConfirmation(order, outcome)) await saveOrder(order).then(pollUntilOutcome);
    else await saveList();
  });
}

/** "coming": paid for, or begun by the shop for so long that it will come. */
type PollResult = 'decided' | 'coming' | 'noOrderYet' | 'undecided';

function readPollResult({ isPaid, until }: SentOrder, { kind, order }: OrderOutcome): PollResult {
  const overdue = Date.now() - until;
  if (kind !== 'open' && kind !== 'unknown') return 'decided';
  if (isPaid || (order && overdue >= LOST_RESPONSE_TIMEOUT_MS)) return 'coming';
  // Closing the bank's page doesn't end an order that the shop has begun to make.
  return kind === 'open' && !order && overdue >= 0 ? 'noOrderYet' : 'undecided';
}

type Reaction = (order: SentOrder, outcome: OrderOutcome) => Promise<void>;

const showPendingOrder: Reaction = (order, outcome) =>
  showOutcomeOnce(order, { ...outcome, kind: 'pending' }, 'pending');

/** What follows from a poll, by what was shown so far. Without an entry, polling goes on. */
const pollReactions: Record<
  NonNullable<SentOrder['shownKind']> | 'nothing',
  Partial<Record<PollResult, Reaction>>
> = {
  nothing: {
    decided: showOutcomeOnce,
    coming: showPendingOrder,
    noOrderYet: (order, outcome) => showOutcomeOnce(order, outcome, 'open'),
  },
  open: {
    decided: showOutcomeOnce,
    coming: showPendingOrder,
    noOrderYet: removeOrder,
  },
  pending: {
    async decided(order, outcome) {
      await removeOrder(order);
      // Until now the basket still had these goods.
      await forgetCart(order.request.cartId);
      if (outcome.kind !== 'placed' || !outcome.order) return;
      reportOrderOutcome(order.request, outcome);
      confirmationEvents.bought(readOrder(outcome.order), outcome.order);
      updateOpenConfirmation(order.request.cartId, addOwnMoney(order.request, outcome.order));
    },
  },
};

/** Looks the order up once, and shows what is new. */
async function pollOnce(order: SentOrder): Promise<void> {
  const outcome = await fetchOutcome(order);
  if (!outcome) return;
  await pollReactions[order.shownKind ?? 'nothing'][readPollResult(order, outcome)]?.(order, outcome);
}

/** Ends early when the app comes to the front. */
const waitForNextPoll = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && end());
  });

/** Orders that `pollUntilOutcome` polls, by the time they were sent. */
const polledOrders = new Set<number>();

/** Polls an order until its outcome is known. Those of another shopper wait until that shopper is back. */
async function pollUntilOutcome({ sentAt }: SentOrder): Promise<void> {
  if (polledOrders.has(sentAt)) return;
  polledOrders.add(sentAt);
  let order = await findBySentAt(sentAt);
  for (let wait = SECOND; order; wait = Math.min(2 * wait, LONGEST_POLL_PAUSE_MS)) {
    await pollOnce(order);
    await waitForNextPoll(wait);
    order = await findBySentAt(sentAt);
    // The shopper knows of it, and may go on.
    if (order?.shownKind === 'pending' && Date.now() >= order.until) break;
  }
  polledOrders.delete(sentAt);
}

/**
 * Polls an order while its response or a bank's page is awaited. Neither is certain: the connection may break, or the
 * shopper confirms in the bank's own app.
 */
async function pollDuringPayment(order: SentOrder, wasOrdered = false): Promise<void> {
  await pause(POLL_PAUSE_MS);
  // Each saved change replaces the object, which ends this run. The bank’s page begins another one.
  if ((await findBySentAt(order.sentAt)) !== order) return;
  const outcome = await fetchOutcome(order);
  const isOrdered = outcome?.kind === 'placed' || (outcome?.kind === 'pending' && !outcome.order);
  // Without the order itself, one more round is awaited: the bank's page may still bring it.
  const isDue = isOrdered && (outcome.order || wasOrdered);
  await (isDue ? showOutcomeOnce(order, outcome) : pollDuringPayment(order, isOrdered));
}

/** How an order is polled when its response leaves something open; undefined when nothing is. */
function getPollingChanges({ kind, order, isPaymentEnded }: OrderOutcome): Partial<SentOrder> | undefined {
  const until = (time: number) => Date.now() + time;
  // The shop may have the order already.
  if (kind === 'pending' && !order)
    return { until: until(LATE_TIMEOUT_MS), isPaid: true, shownKind: undefined };
  // A shopper who comes back from a bank's page waits for news, whatever was shown before.
  if (kind === 'gateway' || isPaymentEnded)
    return { until: until(ENDED_PAYMENT_TIMEOUT_MS), shownKind: undefined };
  return kind === 'unknown' ? { until: until(LOST_RESPONSE_TIMEOUT_MS) } : undefined;
}

/** Handles the outcome in the shop's response, or on the bank's page, unless polling was quicker. */
async function showOrPollOutcome({ sentAt }: SentOrder, outcome: OrderOutcome): Promise<void> {
  const order = await findBySentAt(sentAt);
  if (!order || order.shownKind === 'pending') return;
  const listener = listeners.get(order.request.cartId);
  if (outcome.kind === 'gateway' && listener) {
    const until = Date.now() + BANK_PAGE_TIMEOUT_MS;
    const orderAtBank = await saveOrder({ ...order, until });
    listener(outcome);
    pollDuringPayment(orderAtBank);
    return;
  }
  const polling =
    getPollingChanges(outcome) ?? (canPollOrder(order) ? undefined : getPollingChanges({ kind: 'unknown' }));
  await (polling
    ? pollUntilOutcome(await saveOrder({ ...order, ...polling }))
    : showOutcomeOnce(order, outcome));
}

/**
 * Sends orders, and follows each until its shopper knows the outcome: on the payment step, elsewhere in the shop, or at
 * the next start. The outcome may come minutes after the response, so it goes to the cart's listener, and no function
 * here returns it. No order is ever placed again to find out.
 */
export const sentOrders = {
  /** Sends outcomes of a cart's orders to `listener`. Without one, they are shown outside the payment step. */
  listenForOutcome(cartId: string, listener: Listener): () => void {
    listeners.set(cartId, listener);
    return () => {
      if (listeners.get(cartId) === listener) listeners.delete(cartId);
    };
  },

  async send(request: PlaceOrderRequest, secrets: OrderSecrets): Promise<void> {
    fetchAhead('OrderConfirmationScreen');
    const order = await unfinishedOrders.add(request);
    openRequests.add(order.sentAt);
    pollDuringPayment(order);
    const outcome = await PlaceOrderService.place(request, secrets);
    openRequests.delete(order.sentAt);
    await showOrPollOutcome(order, outcome);
  },

  /** Called when the bank's page has closed, with its outcome; without one when the shopper closed it. */
  async handleBankOutcome(
    cartId: string,
    outcome: OrderOutcome = { kind: 'unknown', isPaymentEnded: true },
  ): Promise<void> {
    const order = await findByCart(cartId);
    if (order) await showOrPollOutcome(order, outcome);
  },

  /** Checks a cart's order again, even when its payment was shown as pending. */
  async recheckOrder(cartId: string): Promise<void> {
    const order = await findByCart(cartId);
    if (!order) return;
    const orderToShow = await saveOrder({ ...order, shownKind: undefined });
    await pollOnce(orderToShow);
    await pollUntilOutcome(orderToShow);
  },

  /** Continues with the orders of the last run. */
  async pollStoredOrders(): Promise<void> {
    unfinishedOrders.reload();
    // Saving also removes orders that are too old.
    await saveList();
    for (const order of await unfinishedOrders.listAll()) pollUntilOutcome(order);
  },
};
