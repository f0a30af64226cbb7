import { AppState } from 'react-native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ordersAwaitingOutcome, type SentOrder } from '@/features/cart/services/ordersAwaitingOutcome';
import { isCashWay } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { fetchAhead } from '@/navigation/screenCode';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { mergeDeep } from '@/utils/mergeDeep';
import { pollUntil } from '@/utils/pollUntil';
import { withTimeout } from '@/utils/withTimeout';
import {
  type CartState,
  decideEnding,
  factsOf,
  hasEnded,
  isOrdered,
  type SentCart,
  type Stage,
} from './endOfPayment';
import type { EndedOrder, OrderOutcome } from './orderOutcome';
import { PlaceOrderService } from './PlaceOrderService';
import type { OrderSecrets, PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { readOrderCode, readOrderOfCart } from './readOrderOfCart';
import { reportOrderOutcome } from './reportOrderOutcome';
import { completeExpectedOrder, showOutcomeAndUpdateCart } from './showOutcomeAndUpdateCart';

const { t } = I18nService;

const SECOND = 1000;
/** The shopper also hears of an order that comes late. */
const LATE_TIMEOUT_MS = 600 * SECOND;
/** Time until the first poll while the response is awaited: the connection may have broken without a sign. */
const RESPONSE_PAUSE_MS = 5 * SECOND;
const LONGEST_POLL_PAUSE_MS = 15 * SECOND;
/** Time for which the bank's page may wait for a look at the cart. */
const BANK_DELAY_MS = 3 * SECOND;
/** Time until the page with the outcome is surely drawn, also on a busy phone. */
const DRAWING_TIME_MS = 2 * SECOND;

const { canPollOrder, changeOrder, findByCart, findBySentAt, replaceCachedOrder, saveList, saveOrder } =
  ordersAwaitingOutcome;

type Listener = (outcome: OrderOutcome, request: PlaceOrderRequest) => unknown;
const listeners = new Map<string, Listener>();

/** Requests whose response is awaited, by the time they were sent. */
const openRequests = new Set<number>();

/** Orders that came before their payment had ended, by the time they were sent. Nothing else may return them. */
const earlyOrders = new Map<number, OrderOutcome['order']>();

/** When the try was sent that each order belongs to, by cart and number. A cart that came back unpaid has several. */
const triesByOrder = new Map<string, number>();

/** Notes which try has made an order; false for one of an earlier try. Lists show a new order late, and until then that one. */
function claimOrder({ request, sentAt }: SentOrder, orderCode: string): boolean {
  const orderKey = `${request.guid} ${orderCode}`;
  if (!triesByOrder.has(orderKey)) triesByOrder.set(orderKey, sentAt);
  return triesByOrder.get(orderKey) === sentAt;
}

/** Shows one ending at a time. */
const showInTurn = changeQueue();

async function readSentCart({ request, shopper, stage, cartAtBank }: SentOrder): Promise<SentCart> {
  const isGuestOrder = shopper === '';
  const cart = await PlaceOrderService.readSentCart(request, isGuestOrder);
  // Some shops keep the cart until its payment was checked. Then only the order tells.
  if (cart.state === 'open' && !cartAtBank && request.orderCode)
    return readOrderOfCart(request, { isGuestOrder, isCartOpen: true });
  const orderCode = readOrderCode(cart.order);
  const hasNewCode = orderCode && String(orderCode) !== String(request.orderCode);
  const isStillOpen = cart.state === 'open' && cartAtBank === 'open';
  if (!hasNewCode || !isStillOpen || stage !== 'stopped') return cart;
  // A shop that makes orders in the background may give the cart its number first, and close it later.
  return {
    ...cart,
    ...(await readOrderOfCart({ ...request, orderCode }, { isGuestOrder, isCartOpen: true })),
  };
}

/** True once a confirmation was shown, even if the payment had no end yet. */
const hasSeenOrder = ({ shownEnding = 'open' }: SentOrder): boolean => shownEnding !== 'open';

/** Shows an outcome on the payment step, or elsewhere once the shopper has left that. */
function showOutcome(request: PlaceOrderRequest, ending: EndedOrder): unknown {
  const listener = listeners.get(request.cartId);
  return listener ? listener(ending, request) : showOutcomeAndUpdateCart(request, ending);
}

/** Stores that an ending was shown. A shopper who closes the app before that hears of it again at the next start. */
async function saveShownEnding(order: SentOrder, { kind }: EndedOrder): Promise<void> {
  await pause(DRAWING_TIME_MS);
  // The back end may have ended the session while the confirmation opened, which was gone at once.
  const isMissed = isOrdered(kind) && order.shopper !== '' && !canPollOrder(order);
  if (!isMissed || !(await ordersAwaitingOutcome.isStored(order))) return saveList();
  AlertHelper.showAlert(t('checkOut:orderReceived'), t('checkOut:signInToSeeOrder'));
  followOrder(await saveOrder(order));
}

/** Shows how an order has ended, unless that has happened already. Returns the order if it has to be followed further. */
async function showEnding(order: SentOrder, ending: EndedOrder): Promise<SentOrder | undefined> {
  const { request, shopper, sentAt } = order;
  const { shownEnding } = factsOf(ending.kind);
  const changes = shownEnding && {
    shownEnding,
    // After a refusal, only an earlier payment of the same cart may still be confirmed.
    followedUntil: ending.kind === 'refused' ? order.followedUntil : Date.now() + LATE_TIMEOUT_MS,
    // A payment may be checked for hours. Its order is looked up at the next start, and before the cart is paid again.
    ...(ending.kind === 'pending' && {
      followedUntil: 0,
      request: { ...request, orderCode: readOrderCode(ending.order) ?? request.orderCode },
      cartAtBank: undefined,
    }),
  };
  const nextOrder = await replaceCachedOrder(order, changes);
  if (!nextOrder) return undefined;
  const earlyOrder = earlyOrders.get(sentAt);
  const guestToken = shopper === '' ? await PlaceOrderService.getGuestToken(request.cartId) : undefined;
  // Orders may leave out their codes and what paid for them, and the bank's page may return no more than a number.
  const { total, ownMoney, appliedVouchers } = request;
  const paid = isHybris ? { totalPrice: { value: total } } : { actualCartTotal: { amount: total } };
  const facts = mergeDeep({ ownMoney, appliedVouchers, ...paid }, earlyOrder, ending.order);
  const outcome = { ...ending, guestToken, order: ending.order || earlyOrder ? facts : undefined };
  reportOrderOutcome(request, outcome);
  const show = async () => {
    const isCompleted = isOrdered(ending.kind) && hasSeenOrder(order);
    await (isCompleted ? completeExpectedOrder(request, outcome) : showOutcome(request, outcome));
    saveShownEnding(order, ending);
  };
  // A page that never opens doesn't hold up other orders.
  await Promise.race([show(), pause(DRAWING_TIME_MS)]);
  return changes && nextOrder;
}

/** The confirmation of another order stays until the shopper leaves it, as it may ask for a code. */
const isOtherConfirmationOpen = (cartId: string): boolean =>
  NavigationService.isInFront('orderConfirmation', {}) &&
  !NavigationService.isInFront('orderConfirmation', { cartId });

/** Looks the order up once, and shows what is new. Returns the order if it has to be followed further. */
async function pollOnce(order: SentOrder, knownCart?: SentCart): Promise<SentOrder | undefined> {
  const { request, sentAt, shownEnding, followedUntil } = order;
  // Only the response tells whether the payment goes on elsewhere, and which order is a guest's.
  const isResponseDue = () => openRequests.has(sentAt);
  if (!canPollOrder(order) || (isResponseDue() && !isCashWay(request.paymentMode))) return order;
  let cart = knownCart ?? (await readSentCart(order));
  // Only the missing cart tells of this order. It is read again, as a single refusal may come from a gateway, or pass.
  if (cart.state === 'used' && !cart.order && decideEnding(order, cart)) {
    await waitForNextPoll(2 * SECOND);
    cart = await readSentCart(order);
  }
  if (!canPollOrder(order) || (isResponseDue() && !cart.order)) return order;
  const orderCode = readOrderCode(cart.order);
  if (orderCode) claimOrder(order, orderCode);
  // The shop has made the order only after the bank's page had opened, or it couldn't be read then. Whatever follows this
  // state proves that it is paid, except after a refusal.
  const isFirstSeen = order.stage !== 'refused' && order.cartAtBank && order.cartAtBank !== 'awaitsPayment';
  if (!knownCart && isFirstSeen && cart.state === 'awaitsPayment')
    return changeOrder(order, { cartAtBank: 'awaitsPayment' });
  // After a refusal, a cart that is open again can only be ordered by an earlier payment.
  const isOpenAgain = order.stage === 'refused' && order.cartAtBank === 'listed' && cart.state === 'open';
  if (isOpenAgain && Date.now() < followedUntil) return changeOrder(order, { cartAtBank: 'open' });
  // A merge can remove the cart, too. After "no order yet", only an order that is found is news.
  const isOrderMissing = shownEnding === 'open' && cart.state === 'used' && cart.isOrderLate;
  const kind = isOrderMissing ? undefined : decideEnding(order, cart);
  if (kind) {
    return showInTurn(() =>
      isOtherConfirmationOpen(request.cartId) ? order : showEnding(order, { kind, order: cart.order }),
    );
  }
  if (!shownEnding || Date.now() < followedUntil) return order;
  // An unpaid order is over once its cart is open again. Until then, it is looked up again at the next start.
  if (shownEnding === 'open' && cart.state === 'open') await changeOrder(order);
  return undefined;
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

/** Polls an order until its outcome is known, or something else has changed it. Another shopper's waits for that shopper. */
async function followOrder(sentOrder?: SentOrder): Promise<void> {
  let order = sentOrder;
  for (let wait = SECOND; order; wait = Math.min(2 * wait, LONGEST_POLL_PAUSE_MS)) {
    if ((await findBySentAt(order.sentAt))?.revision !== order.revision) return;
    order = await pollOnce(order);
    await waitForNextPoll(wait);
  }
}

/**
 * Some shops make the order before it is paid: what is there as the bank's page opens will prove no payment. Returns true
 * once that is known, or too late.
 */
async function saveCartAtBank(sentOrder: SentOrder): Promise<boolean> {
  const { sentAt, request } = sentOrder;
  const { state, order, isOrderLate } = await readSentCart(sentOrder);
  const { stage, cartAtBank } = (await findBySentAt(sentAt)) ?? {};
  // Once the page is closed, the order is polled with what was known then.
  if (stage !== 'gateway') return true;
  const { orderCode = readOrderCode(order) } = request;
  // Until the shop lists the new order, an earlier one is found. That may have been cancelled unseen.
  const isCancelled = state === 'open' && order !== undefined;
  if (isHybris && orderCode && (isCancelled || !claimOrder(sentOrder, orderCode))) return false;
  // If it awaits its payment, whatever follows that proves it.
  if (cartAtBank === 'unread' || state === 'awaitsPayment') {
    await changeOrder({ sentAt }, { request: { ...request, orderCode }, cartAtBank: state });
  }
  return !isOrderLate && state !== 'unread' && state !== 'used';
}

/**
 * Leaves an order open that says less than its shopper needs: some shops give it a number a moment later, or only tell
 * then whether it waits for a code. Polling completes it, except for guests at Hybris, who can't load orders.
 */
function reopenIfBrief(outcome: OrderOutcome, { request, shopper, sentAt }: SentOrder): OrderOutcome {
  const { kind, order } = outcome;
  if (kind !== 'placed' || (isHybris && shopper === '')) return outcome;
  const isCash = isCashWay(request.paymentMode);
  const knownOrder: OrderOutcome['order'] = { ...earlyOrders.get(sentAt), ...order };
  const isCodeKnown = isHybris || !isCash || knownOrder.isOtpRequiredForOrder !== undefined;
  if (readOrderCode(knownOrder) && isCodeKnown) return outcome;
  return { kind: isCash ? 'accepted' : 'authorized', order };
}

function findNextStage(outcome: OrderOutcome): Stage {
  if (!hasEnded(outcome)) return outcome.kind;
  if (outcome.kind === 'refused') return 'refused';
  // Who is signed out before the confirmation opens still hears at the next sign-in that the order is paid.
  return outcome.kind === 'placed' ? 'authorized' : 'stopped';
}

/** Reads the cart, as only its change can prove the payment later, and opens the page on which the shopper pays. */
async function openBankPage(order: SentOrder, outcome: OrderOutcome): Promise<void> {
  const request = { ...order.request, orderCode: readOrderCode(outcome.order) };
  await changeOrder({ sentAt: order.sentAt }, { request, stage: 'gateway', cartAtBank: 'unread' });
  const saveCart = () => saveCartAtBank({ ...order, request });
  // On a slow line, the page opens before the cart is read.
  if (!(await withTimeout(BANK_DELAY_MS, saveCart()).catch(() => false))) pollUntil(saveCart, Boolean, 4);
  const listener = listeners.get(request.cartId);
  if (listener) listener(outcome, request);
  // The shopper has left the payment step, which alone can open the page.
  else await receiveOutcome(order, { kind: 'stopped' });
}

/** Handles what the shop's response or the bank's page says, unless polling was quicker. */
async function receiveOutcome({ sentAt }: SentOrder, answeredOutcome: OrderOutcome): Promise<void> {
  const order = await findBySentAt(sentAt);
  if (!order || hasSeenOrder(order)) return;
  const outcome = reopenIfBrief(answeredOutcome, order);
  if (!hasEnded(outcome) && outcome.order) earlyOrders.set(sentAt, outcome.order);
  if (outcome.kind === 'gateway') return openBankPage(order, outcome);
  const stage = findNextStage(outcome);
  // After a refusal, an order of the cart proves nothing, unless an earlier payment may have made it: one that the shop
  // has awaited since, or one whose order came while the bank's page was open.
  const earlierState: CartState = order.stage === 'gateway' ? 'open' : 'awaitsPayment';
  const mayBePaidBefore = order.cartAtBank === earlierState && Date.now() < order.followedUntil;
  const isUnpaid = stage === 'refused' && !mayBePaidBefore;
  const nextOrder = await changeOrder(
    { sentAt },
    { stage, stageAt: Date.now(), shownEnding: undefined, ...(isUnpaid && { cartAtBank: 'listed' }) },
  );
  const canShowEnding = nextOrder && hasEnded(outcome) && canPollOrder(order);
  followOrder(canShowEnding ? await showEnding(nextOrder, outcome) : nextOrder);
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
    const order = await ordersAwaitingOutcome.add(request);
    openRequests.add(order.sentAt);
    waitForNextPoll(RESPONSE_PAUSE_MS).then(() => followOrder(order));
    const outcome = await PlaceOrderService.place(request, secrets);
    const handleResponse = () => {
      openRequests.delete(order.sentAt);
      return receiveOutcome(order, outcome);
    };
    if (!hasEnded(outcome) || !isOrdered(outcome.kind)) return handleResponse();
    await showInTurn(async () => {
      while (isOtherConfirmationOpen(request.cartId)) await waitForNextPoll(SECOND);
      await Promise.race([handleResponse(), pause(DRAWING_TIME_MS)]);
    });
  },

  /** Called when the bank's page has closed, with its outcome; without one when the shopper closed it. */
  async handleBankOutcome(cartId: string, outcome: OrderOutcome = { kind: 'stopped' }): Promise<void> {
    const order = await findByCart(cartId);
    if (order) await receiveOutcome(order, outcome);
  },

  /**
   * Shows a cart's last order if its payment was confirmed late. True if that order may still come: the shop has only begun
   * to make it, is checking its payment, or doesn't tell.
   */
  async pollLastOrder(cartId: string): Promise<boolean> {
    const order = await findByCart(cartId);
    if (!order) return false;
    const cart = await readSentCart(order);
    if (order.shownEnding === 'pending') return cart.state !== 'open';
    await pollOnce(order, cart);
    // An order that closed the cart is over once that is open again. Whatever closes it next is the next order.
    const { request, sentAt, cartAtBank = 'open' } = order;
    if (cart.state === 'open' && cartAtBank !== 'open')
      await replaceCachedOrder(
        { sentAt },
        { request: { ...request, orderCode: undefined }, cartAtBank: undefined },
      );
    return ['submitting', 'used', 'unread'].includes(cart.state) && cart.state !== order.cartAtBank;
  },

  /** Checks a cart's order again, even when its payment was shown as pending. False without one. */
  async recheckOrder(cartId: string): Promise<boolean> {
    const order = await findByCart(cartId);
    if (order) followOrder(await changeOrder(order, { shownEnding: undefined }));
    return order !== undefined;
  },

  /**
   * Follows a payment that was begun on another phone, or before the app was closed. False if it is followed already, or
   * was refused here: then the shopper knows of it, and may pay again.
   */
  async followOtherPayment(request: PlaceOrderRequest): Promise<boolean> {
    if (await findByCart(request.cartId)) return false;
    const order = await ordersAwaitingOutcome.add(request, {
      stage: 'stopped',
      cartAtBank: 'awaitsPayment',
      shownEnding: 'open',
      followedUntil: Date.now() + LATE_TIMEOUT_MS,
    });
    followOrder(order);
    return true;
  },

  /** Shows what became of a cart that may have been ordered already, on this phone or on another one. */
  async findAndShowOrder(request: PlaceOrderRequest): Promise<void> {
    if (await sentOrders.recheckOrder(request.cartId)) return;
    const shopper = shopperNow();
    // A new order can't always be read at once. Shoppers who don't hear of it may order the goods again.
    const cart = await pollUntil(
      () => PlaceOrderService.readSentCart(request, shopper === ''),
      ({ state, isOrderLate, order }) => order !== undefined || (state !== 'unread' && !isOrderLate),
    );
    if (shopper !== shopperNow()) return;
    // Whoever has sent the order may have paid it: this phone's way to pay tells nothing of that.
    const orderRequest = { ...request, orderCode: readOrderCode(cart?.order) };
    const kind = cart?.order && decideEnding({ request: orderRequest, stage: 'stopped', stageAt: 0 }, cart);
    if (kind && isOrdered(kind)) await showOutcome(request, { kind, order: cart?.order });
    // The refusal that led here may have come from a gateway.
    else await showOutcome(request, cart?.state === 'open' ? { kind: 'refused' } : { kind: 'basketGone' });
  },

  /** Continues with the orders of the last run. */
  async pollStoredOrders(): Promise<void> {
    ordersAwaitingOutcome.reload();
    // Saving also removes orders that are too old.
    await saveList();
    for (const order of await ordersAwaitingOutcome.listAll()) followOrder(order);
  },
};
