import type { PlaceOrderRequest } from '@/features/payment/order/PlaceOrderServiceTypes';
import { LocaleService } from '@/i18n/LocaleService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';

/** A sent order, stored on the phone until its shopper knows the outcome. */
export interface SentOrder {
  wish: PlaceOrderRequest;
  shopper: string;
  /** Country of the order's shop. In other countries its cart is missing, as if it were ordered. */
  country: string;
  /** Identifies each try. */
  sentAt: number;
  /** Time until which the order may still be placed. Before that, an open cart proves nothing. */
  until: number;
  /** True when the order is paid, even if the shop hasn't heard of it. */
  isPaid?: boolean;
  /**
   * The last news that the shopper got. "open": no order was placed, and the cart may be paid again. "pending": the
   * payment isn't confirmed yet.
   */
  told?: 'open' | 'pending';
}

const MINUTE = 60_000;
/** Time that a request may take after its answer was lost. */
export const LOST_ANSWER_TIMEOUT_MS = 2 * MINUTE;
/** Time after which orders are no longer followed: by then the shopper has an e-mail, or the cart is gone. */
const LIFE = 24 * 60 * MINUTE;
/** Owner of an order whose cart is being merged: a missing cart then no longer means that it was ordered. */
const NOBODY = 'nobody';

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

/** Loaded once in each run. A phone that can't store them still has them during the run. */
let held: Promise<SentOrder[]> | undefined;

/** Resolves when the last check of the basket before an order has ended. */
let check: Promise<void> = Promise.resolve();

const countryNow = (): string => LocaleService.current().country;

/** Earlier versions kept a single order, without a limit or its country. */
async function load(): Promise<SentOrder[]> {
  const stored = await LocalStorage.get<SentOrder | SentOrder[]>(KEY).catch(() => null);
  return [stored ?? []].flat().map(({ country = countryNow(), until, isPaid, ...order }) => ({
    ...order,
    country,
    until: until ?? order.sentAt + LOST_ANSWER_TIMEOUT_MS,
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

/** Replaces an order by its next state, or removes it. False when the order has changed meanwhile. */
async function move(order: SentOrder, next?: SentOrder): Promise<boolean> {
  const before = all();
  held = before.then((known) => known.flatMap((one) => (one === order ? (next ?? []) : one)));
  return (await before).includes(order);
}

/**
 * True when the order can be looked up now: in its own country, and by its own shopper. A guest's can be looked up by
 * any shopper.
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
  begin(wish: PlaceOrderRequest): Promise<SentOrder> {
    const sentAt = Date.now();
    const until = sentAt + LOST_ANSWER_TIMEOUT_MS;
    return keep({ wish, shopper: shopperNow(), country: countryNow(), sentAt, until });
  },
  keep,
  move,
  save,
  isHere,
  /** Begins the last check of the basket before an order. Returns the function that ends it. */
  beginCheck(): () => void {
    let end = () => {};
    check = new Promise((resolve) => {
      end = resolve;
    });
    return end;
  },
  /** Additions wait for this: otherwise they would be ordered without having been seen. */
  checked: (): Promise<void> => check,
  /** True until the phone has forgotten a known order for good. */
  isStored: async ({ sentAt }: SentOrder): Promise<boolean> =>
    (await load()).some((order) => order.sentAt === sentAt),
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
   * Called before a guest's cart is merged, which makes it look ordered. Returns what to call when the cart was missing
   * before: then it was ordered, and its order is looked up again.
   */
  async beforeMerge(cartId: string): Promise<() => Promise<unknown>> {
    const order = await of(cartId);
    if (order) await keep({ ...order, shopper: NOBODY });
    return async () => order?.shopper === '' && keep(order);
  },
};
