import { AppState } from 'react-native';
import { orderUnderWay } from '@/features/cart/services/orderUnderWay';
import { LocaleService } from '@/i18n/LocaleService';
import { fetchAhead } from '@/navigation/screenCode';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/visit';
import { OrderGateway } from './OrderGateway';
import type { OrderSecrets, OrderWish } from './OrderGatewayTypes';
import type { OrderOutcome } from './orderOutcome';
import { reportOrder } from './reportOrder';
import { tellOfOrder } from './tellOfOrder';

/** An order that was sent, kept on the phone until its shopper has heard what became of it. */
export interface SentOrder {
  wish: OrderWish;
  shopper: string;
  /** Whose shop has taken it: those of other countries don't know the cart, which would pass for ordered. */
  country: string;
  /** Tells one try from the next. */
  sentAt: number;
  /** Until then the order may still be made, and an open cart means nothing. */
  until: number;
  /** An instalment provider has taken the payment, whether or not the shop has heard of it. */
  isPaid?: boolean;
  /**
   * What the shopper was told so far. "open": no order has come, and the cart may be paid again. "pending": the payment
   * is on its way.
   */
  told?: 'open' | 'pending';
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** How long a request may be at work whose answer was lost. */
const AT_WORK = 2 * MINUTE;
/** How long an order may take to show once the back end or the shopper has ended the payment. */
const AT_END = 3 * SECOND;
/** The same for who closes the app on a bank's page. */
const AT_BANK = 30 * SECOND;
/** An order that comes later than expected is still told. */
const LATE = 10 * MINUTE;
/** By then an order that stands is in the mail, and a cart of which nobody can tell is gone. */
const LIFE = 24 * 60 * MINUTE;
const LONGEST_PAUSE = 15 * SECOND;

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

/** Read once in each run. A phone that can't store them still tells them in this one. */
let held: Promise<SentOrder[]> | undefined;

const countryNow = (): string => LocaleService.current().country;

/** Earlier versions kept a single order, without a limit or its country. */
async function load(): Promise<SentOrder[]> {
  const stored = await LocalStorage.get<SentOrder | SentOrder[]>(KEY).catch(() => null);
  return [stored ?? []]
    .flat()
    .map((order) => ({ country: countryNow(), ...order, until: order.until ?? order.sentAt + AT_WORK }));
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

/** Keeps what is known for the next start. */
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

/** Nobody else can look for it. */
const isHere = ({ shopper, country }: SentOrder): boolean =>
  shopper === shopperNow() && country === countryNow();

const isKnown = ({ kind }: OrderOutcome): boolean => kind !== 'open' && kind !== 'unknown';

const nextFrame = () => new Promise(requestAnimationFrame);

type Listener = (outcome: OrderOutcome) => unknown;
const listeners = new Map<string, Listener>();

/**
 * Tells the payment step of that cart, or the shopper wherever that is. Each try is told once; the phone forgets it only
 * then, so that whoever closes the app at that moment hears of it at the next start.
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
  // The page that tells it has opened, but is drawn with the next frames.
  await nextFrame();
  await nextFrame();
  await store();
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

/** Looks for an order until it is known what became of it, and tells that. */
async function follow({ sentAt }: SentOrder): Promise<void> {
  if (followed.has(sentAt)) return;
  followed.add(sentAt);
  let order = await find(sentAt);
  for (let wait = SECOND; order; wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    const askedAt = Date.now();
    const { wish, told, until, isPaid = told === 'pending' } = order;
    // Another shopper's order waits until its own is back.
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

/** Goes by what the shop has answered, or the bank's page. Who has looked meanwhile may know already. */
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
 * Every order on its way, from the press of the button until its shopper has heard of it: on the payment step, anywhere
 * else in the shop, or at the next start. Nothing is ever ordered a second time to find that out.
 */
export const sentOrders = {
  /** Hears of the orders of a cart in place of the shopper. */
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

  /** The bank's page has closed, with what it told; with nothing when the shopper closed it. */
  async comeBack(cartId: string, told: OrderOutcome = { kind: 'unknown', isOver: true }): Promise<void> {
    const order = await ofCart(cartId);
    if (order) await settle(order, told);
  },

  /**
   * Whether an order of the cart may still come. Until that is known, the cart is neither paid nor changed. A payment of
   * which the shop has not heard in time leaves the cart to the shopper.
   */
  async isAwaited(cartId: string): Promise<boolean> {
    const order = await ofCart(cartId);
    if (!order || order.told === 'open') return false;
    const { told, until, wish } = order;
    return !told || Date.now() < until || (await OrderGateway.lookUp(wish)).kind !== 'open';
  },

  /** Tells what became of an awaited order, also to who has heard that its payment is on its way. */
  async lookAgain(cartId: string): Promise<void> {
    const order = await ofCart(cartId);
    if (order) await follow(order);
  },

  /** Goes on with what the last run has left. */
  async resume(): Promise<void> {
    held = undefined;
    for (const order of await all()) if (order.told !== 'pending') follow(order);
  },
};

/**
 * Who has heard that the payment is on its way goes on with the next basket. Some back ends hand out the old one again
 * until they hear of the payment.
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
    // A guest's cart goes to who has signed in, and nobody can look for its order any more.
    if (!isHere(order)) await replace(order.wish.cartId).then(store);
  }
  return false;
});
