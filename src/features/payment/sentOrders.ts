import { AppState } from 'react-native';
import { orderUnderWay } from '@/features/cart/services/orderUnderWay';
import { LocaleService } from '@/i18n/LocaleService';
import { fetchAhead } from '@/navigation/screenCode';
import { pause } from '@/platform/pause';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/visit';
import { OrderGateway } from './OrderGateway';
import type { OrderSecrets, OrderWish } from './OrderGatewayTypes';
import type { OrderOutcome } from './orderOutcome';
import { reportOrder } from './reportOrder';
import { tellOfOrder } from './tellOfOrder';

/** A sent order, stored on the phone until its shopper knows the outcome. */
export interface SentOrder {
  wish: OrderWish;
  shopper: string;
  /** Country of the order's shop. To the other ones its cart is missing, as if it were ordered. */
  country: string;
  /** Tells one try from the next. */
  sentAt: number;
  /** Time until which the order may still be placed. An open cart means nothing before. */
  until: number;
  /** True when an instalment provider has accepted the payment, even if the shop hasn't heard of it. */
  isPaid?: boolean;
  /**
   * The last news that the shopper got. "open": no order was placed, and the cart may be paid again. "pending": the
   * payment is on its way.
   */
  told?: 'open' | 'pending';
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** Time that a request may take after its answer was lost. */
const AT_WORK = 2 * MINUTE;
/** Time until an order shows up, once the back end or the shopper has ended the payment. */
const AT_END = 3 * SECOND;
/** Time until the order of a shopper shows up who has closed the app on a bank's page. */
const AT_BANK = 30 * SECOND;
/** The shopper also hears of an order that comes late. */
const LATE = 10 * MINUTE;
/** Time after which orders are no longer followed: by then the shopper has an e-mail, or the cart is gone. */
const LIFE = 24 * 60 * MINUTE;
const LONGEST_PAUSE = 15 * SECOND;
/** Time until the page with the outcome is surely drawn, also on a busy phone. */
const SHOWN = 2 * SECOND;

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

/** Read once in each run. A phone that can't store them still tells them in this one. */
let held: Promise<SentOrder[]> | undefined;

const countryNow = (): string => LocaleService.current().country;

/** Earlier versions kept a single order, without a limit or its country. */
async function load(): Promise<SentOrder[]> {
  const stored = await LocalStorage.get<SentOrder | SentOrder[]>(KEY).catch(() => null);
  return [stored ?? []].flat().map(({ country = countryNow(), until, ...order }) => ({
    ...order,
    country,
    until: until ?? order.sentAt + AT_WORK,
  }));
}

async function all(): Promise<SentOrder[]> {
  held ??= load();
  return (await held).filter(({ sentAt }) => Date.now() - sentAt < LIFE);
}

/** Knows one order of each cart, or none. */
async function replace(cartId: string, ...orders: SentOrder[]): Promise<void> {
  const others = (await all()).filter(({ wish }) => wish.cartId !== cartId);
  held = Promise.resolve([...others, ...orders]);
}

/** Saves the present state for the next start. */
async function store(): Promise<void> {
  const orders = await all();
  await (orders.length > 0 ? LocalStorage.set(KEY, orders) : LocalStorage.remove(KEY)).catch(() => {});
}

async function keep(order: SentOrder): Promise<SentOrder> {
  await replace(order.wish.cartId, order);
  await store();
  return order;
}

const find = async (sentAt: number): Promise<SentOrder | undefined> =>
  (await all()).find((order) => order.sentAt === sentAt);

const ofCart = async (cartId: string): Promise<SentOrder | undefined> =>
  (await all()).find(({ wish }) => wish.cartId === cartId);

/** Only an order's own shopper can look for it, in the country where it was sent. */
const isHere = ({ shopper, country }: SentOrder): boolean =>
  shopper === shopperNow() && country === countryNow();

const isKnown = ({ kind }: OrderOutcome): boolean => kind !== 'open' && kind !== 'unknown';

type Listener = (outcome: OrderOutcome) => unknown;
const listeners = new Map<string, Listener>();

/**
 * Tells the shopper about the outcome, on the payment step or elsewhere. The phone forgets the order only afterwards,
 * so that a shopper who closes the app at that moment hears of it at the next start.
 */
async function tell(order: SentOrder, outcome: OrderOutcome): Promise<void> {
  const { cartId } = order.wish;
  const { kind } = outcome;
  if (!(await find(order.sentAt))) return;
  if (kind === 'open') await replace(cartId, { ...order, told: kind, until: Date.now() + LATE });
  else if (kind !== 'pending') await replace(cartId);
  reportOrder(order.wish, outcome);
  await (listeners.get(cartId) ?? ((told) => tellOfOrder(cartId, told)))(outcome);
  // Only now the shopper has another basket.
  if (kind === 'pending') await replace(cartId, { ...order, told: kind });
  pause(SHOWN).then(store);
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

const followed = new Set<number>();

/** Looks for an order until its outcome is known, and tells the shopper. */
async function follow({ sentAt }: SentOrder): Promise<void> {
  if (followed.has(sentAt)) return;
  followed.add(sentAt);
  let order = await find(sentAt);
  for (let wait = SECOND; order; wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    const askedAt = Date.now();
    const { wish, told, until, isPaid = told === 'pending' } = order;
    // Orders of another shopper wait until that shopper is back.
    const outcome: OrderOutcome = isHere(order) ? await OrderGateway.lookUp(wish) : { kind: 'unknown' };
    if (isHere(order) && (isKnown(outcome) || isPaid)) {
      await tell(order, isKnown(outcome) ? outcome : { kind: 'pending' });
      break;
    }
    if (isHere(order) && outcome.kind === 'open' && askedAt >= until) {
      if (!told) await tell(order, outcome);
      else await replace(wish.cartId).then(store);
    }
    await pauseOrReturn(wait);
    order = await find(sentAt);
  }
  followed.delete(sentAt);
}

/** Uses the shop's answer, or that of the bank's page, unless a look at the cart was quicker. */
async function settle({ sentAt }: SentOrder, outcome: OrderOutcome): Promise<void> {
  const order = await find(sentAt);
  if (!order || order.told === 'pending') return;
  const listener = listeners.get(order.wish.cartId);
  const waitFor = async (time: number) => follow(await keep({ ...order, until: Date.now() + time }));
  if (outcome.kind === 'gateway' && listener) {
    await keep({ ...order, until: Date.now() + AT_BANK });
    listener(outcome);
  } else if (outcome.kind === 'pending' && !outcome.order) {
    // The shop may have the order already.
    await follow(await keep({ ...order, isPaid: true, until: Date.now() + LATE }));
  } else if (outcome.kind === 'gateway' || outcome.isOver) await waitFor(AT_END);
  else if (outcome.kind === 'unknown' || !isHere(order)) await waitFor(AT_WORK);
  else await tell(order, outcome);
}

/**
 * All sent orders, from the press of the button until the shopper knows the outcome: on the payment step, elsewhere
 * in the shop, or at the next start. No order is ever placed again to find out.
 */
export const sentOrders = {
  /** Takes over the news about a cart's orders, which the shopper would get otherwise. */
  listen(cartId: string, listener: Listener): () => void {
    listeners.set(cartId, listener);
    return () => {
      if (listeners.get(cartId) === listener) listeners.delete(cartId);
    };
  },

  async send(wish: OrderWish, secrets: OrderSecrets): Promise<void> {
    fetchAhead('OrderConfirmationScreen');
    const sentAt = Date.now();
    const order = await keep({
      wish,
      shopper: shopperNow(),
      country: countryNow(),
      sentAt,
      until: sentAt + AT_WORK,
    });
    await settle(order, await OrderGateway.place(wish, secrets));
  },

  /** Called with the answer of the bank's page; without one when the shopper closed it. */
  async comeBack(cartId: string, told: OrderOutcome = { kind: 'unknown', isOver: true }): Promise<void> {
    const order = await ofCart(cartId);
    if (order) await settle(order, told);
  },

  /**
   * Tells whether an order of the cart may still arrive. Until that is known, the cart can neither be paid nor
   * changed. When a payment stays unconfirmed for too long, the cart is released.
   */
  async isAwaited(cartId: string): Promise<boolean> {
    const order = await ofCart(cartId);
    if (!order || order.told === 'open') return false;
    const { told, until, wish } = order;
    return !told || Date.now() < until || (await OrderGateway.lookUp(wish)).kind !== 'open';
  },

  /** Checks an awaited order again, even when the shopper knows that its payment is on its way. */
  async lookAgain(cartId: string): Promise<void> {
    const order = await ofCart(cartId);
    if (order) await follow(order);
  },

  /** Continues with the orders of the last run. */
  async resume(): Promise<void> {
    held = undefined;
    for (const order of await all()) if (order.told !== 'pending') follow(order);
  },
};

/**
 * A shopper who knows that the payment is on its way goes on with the next basket. Some back ends hand out the old cart
 * again until they hear of the payment.
 */
async function holdsBasket(order: SentOrder): Promise<boolean> {
  const { told, isPaid = told === 'pending', until, wish } = order;
  if (told === 'open') return false;
  if (!isHere(order)) return isPaid || Date.now() < until;
  return !told || (Date.now() < until && !isKnown(await OrderGateway.lookUp(wish)));
}

orderUnderWay.provide(async (cartId) => {
  for (const order of await all()) {
    if (cartId === undefined ? !isHere(order) : order.wish.cartId !== cartId) continue;
    if (await holdsBasket(order)) return true;
    // The guest's cart is merged now, which would make its order look placed.
    if (order.shopper !== shopperNow()) await replace(order.wish.cartId).then(store);
  }
  return false;
});
