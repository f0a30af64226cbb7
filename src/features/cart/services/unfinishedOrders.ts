import type { PlaceOrderRequest } from '@/features/payment/order/PlaceOrderServiceTypes';
import { LocaleService } from '@/i18n/LocaleService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';

/** A sent order, stored on the phone until its shopper knows the outcome. */
export interface SentOrder {
  request: PlaceOrderRequest;
  shopper: string;
  /** Country of the order's shop. In other countries its cart is missing, as if it were ordered. */
  country: string;
  /** Identifies each try. */
  sentAt: number;
  /**
   * Time until which the order may still be placed: before that, an open cart proves nothing. With a `shownKind`,
   * the time until which a later outcome is awaited.
   */
  until: number;
  /** True when the order is paid, even if the shop hasn't heard of it. */
  isPaid?: boolean;
  /**
   * The last outcome that the shopper has seen. "open": no order was placed, and the cart may be paid again.
   * "pending": the payment isn't confirmed yet.
   */
  shownKind?: 'open' | 'pending';
}

/** The stored form has older names, which every version of the app reads. */
interface StoredOrder extends Omit<SentOrder, 'request' | 'shownKind'> {
  wish: PlaceOrderRequest;
  told?: SentOrder['shownKind'];
}

const MINUTE = 60_000;
/** Time that a request may take after its response was lost. */
export const LOST_RESPONSE_TIMEOUT_MS = 2 * MINUTE;
/** Age at which orders are no longer followed: by then the shopper has an e-mail, or the cart is gone. */
const MAX_AGE_MS = 24 * 60 * MINUTE;
/** Owner of an order whose cart is being merged: a missing cart then no longer means that it was ordered. */
const NOBODY = 'nobody';

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

/** Loaded once in each run. A phone that can't store them still has them during the run. */
let cachedOrders: Promise<SentOrder[]> | undefined;

/** Resolves when articles may be added to the basket again. */
let addsPause: Promise<void> = Promise.resolve();

const currentCountry = (): string => LocaleService.current().country;

/** Earlier versions stored a single order, without a limit or its country. */
async function loadOrders(): Promise<SentOrder[]> {
  const stored = await LocalStorage.get<StoredOrder | StoredOrder[]>(KEY);
  return [stored ?? []].flat().map(({ wish, told, country = currentCountry(), until, isPaid, ...order }) => ({
    ...order,
    request: wish,
    shownKind: told,
    country,
    until: until ?? order.sentAt + LOST_RESPONSE_TIMEOUT_MS,
    isPaid: isPaid || told === 'pending',
  }));
}

async function listAll(): Promise<SentOrder[]> {
  cachedOrders ??= loadOrders();
  return (await cachedOrders).filter(({ sentAt }) => Date.now() - sentAt < MAX_AGE_MS);
}

const findBySentAt = async (sentAt: number): Promise<SentOrder | undefined> =>
  (await listAll()).find((order) => order.sentAt === sentAt);

/** Guests' carts also go by their guid. */
const findByCart = async (cartId: string): Promise<SentOrder | undefined> =>
  (await listAll()).find(({ request }) => [request.cartId, request.guid].includes(cartId));

/** Saves the present list for the next start. */
async function saveList(): Promise<void> {
  const orders = (await listAll()).map(
    ({ request, shownKind, ...order }): StoredOrder => ({ ...order, wish: request, told: shownKind }),
  );
  await (orders.length > 0 ? LocalStorage.set(KEY, orders) : LocalStorage.remove(KEY)).catch(() => {});
}

/** Puts an order into the list, in place of the same cart's last one. */
async function saveOrder(order: SentOrder): Promise<SentOrder> {
  cachedOrders = listAll().then((orders) => [
    ...orders.filter(({ request }) => request.cartId !== order.request.cartId),
    order,
  ]);
  await saveList();
  return order;
}

/** Replaces an order by its next state, or removes it without one. False when the order has changed meanwhile. */
async function replaceCachedOrder(order: SentOrder, next?: SentOrder): Promise<boolean> {
  const orders = listAll();
  cachedOrders = orders.then((all) => all.flatMap((one) => (one === order ? (next ?? []) : one)));
  return (await orders).includes(order);
}

/** True when the shop can be asked for the order now: in its own country, by its own shopper. A guest's is open to all. */
const canPollOrder = ({ shopper, country }: SentOrder): boolean =>
  ['', shopperNow()].includes(shopper) && country === currentCountry();

/**
 * Tells whether an order may still be placed. A payment that stays unconfirmed for too long releases the cart for its
 * own shopper, but not to be merged into that of another one.
 */
const locksCart = ({ shownKind, until, shopper }: SentOrder): boolean =>
  shownKind !== 'open' && (Date.now() < until || !shownKind || shopper !== shopperNow());

/**
 * The list of sent orders whose outcome their shopper doesn't know yet. The payment's `sentOrders` sends and follows
 * them. The list lies here because the cart's own steps need it before anything of the payment is loaded.
 */
export const unfinishedOrders = {
  listAll,
  findBySentAt,
  findByCart,
  add(request: PlaceOrderRequest): Promise<SentOrder> {
    const sentAt = Date.now();
    const until = sentAt + LOST_RESPONSE_TIMEOUT_MS;
    return saveOrder({ request, shopper: shopperNow(), country: currentCountry(), sentAt, until });
  },
  saveOrder,
  replaceCachedOrder,
  removeOrder: (order: SentOrder): Promise<void> => replaceCachedOrder(order).then(saveList),
  saveList,
  canPollOrder,
  /**
   * Lets additions wait while an order is prepared: otherwise they would be ordered without having been seen. Returns the
   * function that resumes them.
   */
  pauseAddToBasket(): () => void {
    let resumeAddToBasket = () => {};
    addsPause = new Promise((resolve) => {
      resumeAddToBasket = resolve;
    });
    return resumeAddToBasket;
  },
  waitUntilAddToBasketResumes: (): Promise<void> => addsPause,
  /** True until the phone has forgotten the order for good. */
  isStored: async ({ sentAt }: SentOrder): Promise<boolean> =>
    (await loadOrders()).some((order) => order.sentAt === sentAt),
  /** Starts again from what is stored. */
  reload(): void {
    cachedOrders = undefined;
  },
  /**
   * Tells whether an order of the cart may still be placed. Until that is known, the cart can neither be paid again nor
   * changed nor merged.
   */
  async isCartLocked(cartId: string): Promise<boolean> {
    const order = await findByCart(cartId);
    return order !== undefined && locksCart(order);
  },
  /** The same for any cart of the present shopper. */
  isAnyOwnCartLocked: async (): Promise<boolean> =>
    (await listAll()).some(
      (order) => order.shopper === shopperNow() && canPollOrder(order) && locksCart(order),
    ),
  /**
   * Ends polling for the order of a guest's cart before it is merged, which makes it look ordered. The cart stays locked.
   * Returns what resumes it, for a cart that was missing before: that one was ordered.
   */
  async stopPollingBeforeMerge(cartId: string): Promise<() => Promise<unknown>> {
    const order = await findByCart(cartId);
    if (order) await saveOrder({ ...order, shopper: NOBODY });
    return async () => order?.shopper === '' && saveOrder(order);
  },
};
