import type { OrderWish } from '@/features/payment/order/PlaceOrderServiceTypes';
import { LocaleService } from '@/i18n/LocaleService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/visit';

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
  /** True when the order is paid, even if the shop hasn't heard of it. */
  isPaid?: boolean;
  /**
   * The last news that the shopper got. "open": no order was placed, and the cart may be paid again. "pending": the
   * payment is on its way.
   */
  told?: 'open' | 'pending';
}

const MINUTE = 60_000;
/** Time that a request may take after its answer was lost. */
export const AT_WORK = 2 * MINUTE;
/** Time after which orders are no longer followed: by then the shopper has an e-mail, or the cart is gone. */
const LIFE = 24 * 60 * MINUTE;
/** Owner of an order whose cart is being merged: once that is gone, it says nothing about the order any more. */
const NOBODY = 'nobody';

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

/** Read once in each run. A phone that can't store them still tells them in this one. */
let held: Promise<SentOrder[]> | undefined;

/** Ends with the last look at the basket before it is ordered. */
let check: Promise<void> = Promise.resolve();

const countryNow = (): string => LocaleService.current().country;

/** Earlier versions kept a single order, without a limit or its country. */
async function load(): Promise<SentOrder[]> {
  const stored = await LocalStorage.get<SentOrder | SentOrder[]>(KEY).catch(() => null);
  return [stored ?? []].flat().map(({ country = countryNow(), until, isPaid, ...order }) => ({
    ...order,
    country,
    until: until ?? order.sentAt + AT_WORK,
    isPaid: isPaid || order.told === 'pending',
  }));
}

async function all(): Promise<SentOrder[]> {
  held ??= load();
  return (await held).filter(({ sentAt }) => Date.now() - sentAt < LIFE);
}

const find = async (sentAt: number): Promise<SentOrder | undefined> =>
  (await all()).find((order) => order.sentAt === sentAt);

/** Guests' carts also go by their guid. */
const of = async (cartId: string): Promise<SentOrder | undefined> =>
  (await all()).find(({ wish }) => [wish.cartId, wish.guid].includes(cartId));

/** Saves the present state for the next start. */
async function save(): Promise<void> {
  const orders = await all();
  await (orders.length > 0 ? LocalStorage.set(KEY, orders) : LocalStorage.remove(KEY)).catch(() => {});
}

/** Each cart has one order, the last. */
async function keep(order: SentOrder): Promise<SentOrder> {
  held = all().then((known) => [...known.filter(({ wish }) => wish.cartId !== order.wish.cartId), order]);
  await save();
  return order;
}

/** Puts the next state in an order's place, or nothing. False when somebody else was quicker. */
async function move(order: SentOrder, next?: SentOrder): Promise<boolean> {
  const before = all();
  held = before.then((known) => known.flatMap((one) => (one === order ? (next ?? []) : one)));
  return (await before).includes(order);
}

/**
 * Orders are looked up with the rights they were sent with, in their own country. A shopper's needs that shopper; a
 * guest's can be looked up whoever has signed in since.
 */
const isHere = ({ shopper, country }: SentOrder): boolean =>
  ['', shopperNow()].includes(shopper) && country === countryNow();

/**
 * Tells whether an order may still come. A payment that stays unconfirmed for too long releases the cart for its own
 * shopper, but not to be merged into that of another one.
 */
const mayCome = ({ told, until, shopper }: SentOrder): boolean =>
  told !== 'open' && (Date.now() < until || !told || shopper !== shopperNow());

/**
 * The list of sent orders, which the payment's `sentOrders` sends and follows. It lies here because the cart's own steps
 * need it before anything of the payment is loaded.
 */
export const orderedCarts = {
  all,
  find,
  of,
  begin(wish: OrderWish): Promise<SentOrder> {
    const sentAt = Date.now();
    return keep({ wish, shopper: shopperNow(), country: countryNow(), sentAt, until: sentAt + AT_WORK });
  },
  keep,
  move,
  save,
  isHere,
  /** Begins the last look at the basket before it is ordered, and returns what ends it. */
  beginCheck(): () => void {
    let end = () => {};
    check = new Promise((resolve) => {
      end = resolve;
    });
    return end;
  },
  /** What is added waits for this, or it would be ordered without having been seen. */
  checked: (): Promise<void> => check,
  /** Starts again from what is stored. */
  reload(): void {
    held = undefined;
  },
  /**
   * Tells whether an order of the cart may still come. Until that is known, the cart can neither be paid again nor
   * changed nor merged.
   */
  async isHeld(cartId: string): Promise<boolean> {
    const order = await of(cartId);
    return order !== undefined && mayCome(order);
  },
  /** The same for any cart of the present shopper. */
  isAnyHeld: async (): Promise<boolean> =>
    (await all()).some((order) => order.shopper === shopperNow() && isHere(order) && mayCome(order)),
  /**
   * Called before a guest's cart is merged, which makes it look ordered. Returns what to do when the cart is missing
   * already: it was ordered then, and is looked up again.
   */
  async beforeMerge(cartId: string): Promise<() => Promise<unknown>> {
    const order = await of(cartId);
    if (order) await keep({ ...order, shopper: NOBODY });
    return async () => order?.shopper === '' && keep(order);
  },
};
