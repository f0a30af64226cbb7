import { afterEach, expect, test, vi } from 'vitest';
import { articlesOf } from '@/features/cart/models/entrySections';
import { CartService } from '@/features/cart/services/CartService';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { savedGuestCart } from '@/features/cart/services/savedCarts';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { storeSession } from '@/features/session/services/storeSession';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';
import { special } from '@/testing/catalogue';
import { approveOn, cashOrder, ordersNow, pageOrder } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { phone, putInBasket } from '@/testing/phone';
import { reword, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { flagOf } from '@/utils/flagOf';
import type { OrderOutcome } from './orderOutcome';
import { PlaceOrderService } from './PlaceOrderService';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { sentOrders } from './sentOrders';

/** The clock stops once the cart can be paid. */
async function readyCart(prepare = cashOrder): Promise<PlaceOrderRequest> {
  const order = await prepare();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  return order;
}

afterEach(() => {
  vi.useRealTimers();
});

async function pass(seconds: number): Promise<void> {
  for (let step = 0; step < seconds * 2; step += 1) {
    await vi.advanceTimersByTimeAsync(500);
    await new Promise((resolve) => setImmediate(resolve));
  }
}

type Fault = (typeof sandbox.shared.faults)[number];

/** Part of the address that orders are sent to. */
const ORDERS = isHybris ? '/orders' : '/checkout-operations/';

const isOrder = ({ method, url }: Request) => method === 'POST' && url.includes(ORDERS);

const breakOrder = (failure: Fault['failure'], delay = 0) =>
  sandbox.shared.faults.push({ path: ORDERS, times: 1, failure, delay });

/** The page on which the last payment goes on. */
let page = '';

function hear(cartId: string): OrderOutcome['kind'][] {
  const heard: OrderOutcome['kind'][] = [];
  sentOrders.listen(cartId, ({ kind, url = page }) => {
    heard.push(kind);
    page = url;
  });
  return heard;
}

const s = 1000;

test.each<[string, Fault['failure'], delay: number, within: number]>([
  ['lost', 'lost', 0, 5],
  ['cut off', 'cut', 0, 5],
  ['late by 10 seconds', 'none', 10 * s, 30],
  ['late by 60 seconds', 'none', 60 * s, 90],
  ['a proxy’s, and the order made 10 seconds later', 'proxy', 10 * s, 30],
  ['a proxy’s, and the order made 60 seconds later', 'proxy', 60 * s, 90],
])('when the answer is %s, one order stands and is told once', async (_, failure, delay, within) => {
  const wish = await readyCart();
  const heard = hear(wish.cartId);
  breakOrder(failure, delay);
  sentOrders.send(wish, {});
  await pass(within);
  expect([heard, ordersNow().length]).toEqual([['placed'], 1]);
  await pass(30);
  expect([heard, await orderedCarts.isHeld(wish.cartId)]).toEqual([['placed'], false]);
});

test.each<[string, Fault['failure'], told: number]>([
  ['an empty answer', 'empty', 125],
  ['null', 'null', 125],
  ['a web page', 'html', 125],
  ['a fault of the back end', 'error', 10],
])(
  'after %s nobody says that an order was refused, and the cart can be paid again',
  async (_, failure, told) => {
    const wish = await readyCart();
    const heard = hear(wish.cartId);
    breakOrder(failure);
    sentOrders.send(wish, {});
    await pass(1);
    expect([heard, await orderedCarts.isHeld(wish.cartId)]).toEqual([[], true]);
    await pass(told + 15);
    expect([heard, await orderedCarts.isHeld(wish.cartId)]).toEqual([['open'], false]);
    await Promise.all([sentOrders.send(wish, {}), pass(5)]);
    await pass(30);
    expect([heard, ordersNow().length]).toEqual([['open', 'placed'], 1]);
  },
);

test.each([
  ['once it can be read, with its code', 3, 30, true],
  ['without them when that takes too long', 99, 150, false],
])('an order whose own facts cannot be read is told %s', async (_, times, within, isRead) => {
  const wish = await readyCart();
  const heard: OrderOutcome[] = [];
  sentOrders.listen(wish.cartId, (outcome) => heard.push(outcome));
  breakOrder('lost');
  sandbox.shared.faults.push({ path: '/orders', times, failure: 'error', delay: 0 });
  sentOrders.send(wish, {});
  await pass(5);
  expect(heard).toEqual([]);
  await pass(within);
  // Paying at the door needs a code, which only the order asks for.
  expect(heard.map(({ kind, order }) => [kind, flagOf(order?.isOtpRequiredForOrder) === true])).toEqual([
    ['placed', isRead],
  ]);
});

// Hybris has no word for it.
test.runIf(!isHybris)(
  'an order that the shop is still making is not told before it is made, or takes too long',
  async () => {
    const wish = await readyCart();
    const heard = hear(wish.cartId);
    breakOrder('empty');
    reword('"IN_PROCESS"', '"SUBMISSION_IN_PROGRESS"');
    sentOrders.send(wish, {});
    await pass(1);
    // The shopper has closed the bank's page.
    sentOrders.comeBack(wish.cartId);
    await pass(110);
    expect(heard).toEqual([]);
    await pass(30);
    expect(heard).toEqual(['pending']);
  },
);

test('while an order may still come its basket stays as it was paid, and opens again afterwards', async () => {
  const wish = await readyCart();
  const { entries } = await CartService.read({ fields: 'FULL' });
  const [line] = articlesOf(entries);
  breakOrder('proxy', 20 * s);
  sentOrders.send(wish, {});
  await pass(2);
  await expect(CartService.setQuantity(line, line.quantity + 1)).rejects.toThrow('your last order');
  await expect(CartService.remove([line])).rejects.toThrow('your last order');
  // After a restart only the phone knows the basket.
  phone.restart();
  await AuthService.restore();
  const article = phone.skuOf(special.standard);
  await expect(putInBasket(article)).rejects.toThrow('your last order');
  await pass(40);
  expect(ordersNow()).toHaveLength(1);
  await forgetCart(wish.cartId);
  await putInBasket(article);
  expect((await CartService.read({ fields: 'FULL' })).totalUnitCount).toBe(1);
});

test('an order that comes when nobody expects it any more is told all the same', async () => {
  const wish = await readyCart();
  const heard = hear(wish.cartId);
  breakOrder('proxy', 200 * s);
  sentOrders.send(wish, {});
  await pass(190);
  expect(heard).toEqual(['open']);
  await pass(40);
  expect(heard).toEqual(['open', 'placed']);
});

test('what an instalment provider has authorized is on its way, however late the shop hears of it', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  const { requests } = sandbox.shared;
  await sentOrders.send(wish, {});
  requests.length = 0;
  await pass(60);
  sentOrders.comeBack(wish.cartId, { kind: 'pending' });
  await pass(2);
  expect(heard).toEqual(['gateway', 'pending']);
  // The cart still exists. Until the shop hears of the payment it can neither be changed nor paid again.
  await forgetCart(wish.cartId);
  await expect(putInBasket(phone.skuOf(special.standard))).rejects.toThrow('your last order');
  expect((await CartService.read({ fields: 'FULL' })).totalUnitCount).toBeGreaterThan(0);
  await pass(300);
  expect(await orderedCarts.isHeld(wish.cartId)).toBe(true);
  sentOrders.lookAgain(wish.cartId);
  await pass(5);
  expect(heard).toEqual(['gateway', 'pending', 'pending']);
  expect(requests.filter(({ method, path }) => method === 'POST' && path.includes(ORDERS))).toEqual([]);
  await approveOn(page);
  await pass(15);
  expect(CartSelector.getBasketData(phone.store.getState())).toBeNull();
  await putInBasket(phone.skuOf(special.standard));
  expect((await CartService.read({ fields: 'FULL' })).totalUnitCount).toBe(1);
});

test('who has paid at an instalment provider hears so at once, though the order cannot be read yet', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  await sentOrders.send(wish, {});
  await approveOn(page);
  sandbox.shared.faults.push({ path: '/orders', times: 99, failure: 'error', delay: 0 });
  sentOrders.comeBack(wish.cartId, { kind: 'pending' });
  await pass(5);
  expect(heard).toEqual(['gateway', 'pending']);
});

test('a payment of which the shop never hears holds the basket for minutes, not for the day', async () => {
  const wish = await readyCart(pageOrder);
  hear(wish.cartId);
  await sentOrders.send(wish, {});
  sentOrders.comeBack(wish.cartId, { kind: 'pending' });
  await pass(2);
  expect(await orderedCarts.isHeld(wish.cartId)).toBe(true);
  vi.setSystemTime(Date.now() + 11 * 60 * s);
  expect(await orderedCarts.isHeld(wish.cartId)).toBe(false);
});

test('who closes the app before the confirmation is there hears of the order at the next start', async () => {
  const wish = await readyCart();
  sentOrders.listen(wish.cartId, () => new Promise(() => {}));
  sentOrders.send(wish, {});
  await pass(3);
  const heard = hear(wish.cartId);
  await sentOrders.resume();
  await pass(3);
  expect(heard).toEqual(['placed']);
});

test('a look that began before a payment was authorized doesn’t deny it', async () => {
  const wish = await readyCart();
  const heard = hear(wish.cartId);
  breakOrder('error');
  sentOrders.send(wish, {});
  await pass(2);
  const answer = holdAnswers(({ url }) => url.includes(isHybris ? '/carts/' : '/cart/'));
  await pass(5);
  await sentOrders.comeBack(wish.cartId, { kind: 'pending' });
  answer();
  await pass(30);
  expect(heard).toEqual(['pending']);
});

test('who closes the bank’s page can soon pay again', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  await sentOrders.send(wish, {});
  await pass(60);
  sentOrders.comeBack(wish.cartId);
  await pass(8);
  expect([heard, await orderedCarts.isHeld(wish.cartId)]).toEqual([['gateway', 'open'], false]);
});

test('who comes back late from a bank’s page that came late hears how the order stands', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  breakOrder('none', 20 * s);
  sentOrders.send(wish, {});
  await pass(10);
  // The shopper has left, and pressed again.
  sentOrders.lookAgain(wish.cartId);
  await pass(70);
  expect(heard).toEqual(['gateway', 'open']);
  sentOrders.comeBack(wish.cartId);
  await pass(20);
  expect(heard).toEqual(['gateway', 'open', 'open']);
});

test('an order that is paid on a bank’s page is told, even when the page never leads back', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  await sentOrders.send(wish, {});
  await pass(60);
  expect(heard).toEqual(['gateway']);
  await approveOn(page);
  await pass(6);
  expect(heard).toEqual(['gateway', 'placed']);
});

test('whoever has the phone next hears nothing of an order on a bank’s page', async () => {
  const wish = await readyCart(pageOrder);
  const heard = hear(wish.cartId);
  await sentOrders.send(wish, {});
  await AuthService.signOut();
  await pass(20);
  expect(heard).toEqual(['gateway']);
});

test.each([
  ['hears again of an order that was told as the session ended', () => storeSession.signOut(true), 2],
  ['hears once of an order that was told before the sign-out', () => AuthService.signOut(), 1],
])('who signs in %s', async (_, end, times) => {
  const wish = await readyCart();
  const heard: string[] = [];
  sentOrders.listen(wish.cartId, ({ kind }) => {
    heard.push(kind);
    if (heard.length === 1) end();
  });
  sentOrders.send(wish, {});
  await pass(5);
  await signIn();
  await pass(20);
  expect(heard).toEqual(Array(times).fill('placed'));
});

test('the next start tells of an order whose answer never came, to its own shopper', async () => {
  const wish = await readyCart();
  await PlaceOrderService.place(wish, {});
  // A record in the form of an earlier version.
  const left = { wish, shopper: shopperNow(), sentAt: Date.now() };
  await LocalStorage.set(LocalStorageKeys.UNFINISHED_ORDER, { ...left, shopper: 'somebody else' });
  const heard = hear(wish.cartId);
  await sentOrders.resume();
  await pass(30);
  expect(heard).toEqual([]);
  await LocalStorage.set(LocalStorageKeys.UNFINISHED_ORDER, { ...left, sentAt: left.sentAt + 1 });
  await sentOrders.resume();
  await pass(5);
  expect([heard, await LocalStorage.get(LocalStorageKeys.UNFINISHED_ORDER)]).toEqual([['placed'], null]);
});

test('an order that a look has found is not told again when its own answer comes', async () => {
  const wish = await readyCart();
  const heard = hear(wish.cartId);
  const answer = holdAnswers(isOrder);
  sentOrders.send(wish, {});
  await pass(3);
  sentOrders.lookAgain(wish.cartId);
  await pass(20);
  answer();
  await pass(30);
  expect(heard).toEqual(['placed']);
});

test('the shop of another country doesn’t say what became of an order', async () => {
  const wish = await readyCart();
  const heard = hear(wish.cartId);
  breakOrder('empty');
  sentOrders.send(wish, {});
  await pass(1);
  await LocaleService.setLocale({ country: isHybris ? 'sa' : 'bh' });
  await sentOrders.resume();
  await pass(150);
  expect(heard).toEqual([]);
});

const signIn = async () => {
  const { email, password } = isHybris ? shoppers.gold : shoppers.kuwaiti;
  await AuthService.enter(await AuthService.password(email, password));
};

test('what a guest chose stays out of a basket whose order may still come, and lies in the next one', async () => {
  const wish = await readyCart();
  breakOrder('proxy', 30 * s);
  sentOrders.send(wish, {});
  await pass(2);
  await AuthService.signOut();
  await putInBasket(phone.skuOf(special.promotion));
  await signIn();
  await CartService.open();
  const { totalUnitCount } = await CartService.read({ fields: 'FULL' });
  await pass(60);
  const [{ lines }] = ordersNow();
  expect(lines.reduce((sum, { quantity }) => sum + quantity, 0)).toBe(totalUnitCount);
  expect((await CartService.read({ fields: 'FULL' })).totalUnitCount).toBe(1);
});

/** A guest about to pay. */
async function guestsCart(): Promise<PlaceOrderRequest> {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const { code: cartId, guid } = (await savedGuestCart())!;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  return { cartId, guid, total: 0, paymentMode: wayCodes.COD };
}

/** One whose order will get an empty answer. */
async function unansweredGuest() {
  const wish = await guestsCart();
  breakOrder('empty');
  return { wish, heard: hear(wish.cartId) };
}

test('a guest’s cart that has gone into the shopper’s never passes for ordered', async () => {
  const { wish, heard } = await unansweredGuest();
  sentOrders.send(wish, {});
  await pass(1);
  await signIn();
  await pass(130);
  await phone.read();
  expect(await savedGuestCart()).toBeUndefined();
  await AuthService.signOut();
  await pass(30);
  expect(heard).toEqual(['open']);
});

test('who signs in before a guest’s order is known hears of it all the same', async () => {
  const { wish, heard } = await unansweredGuest();
  sentOrders.send(wish, {});
  await pass(1);
  delivery.cart().order = 'made after all';
  await signIn();
  await pass(16);
  expect(heard).toEqual(['placed']);
});

test('a guest’s order is told as the shop answers it, however late, and though its cart was ordered long before', async () => {
  const wish = await guestsCart();
  const [address] = accountOf(shoppers.layla).addresses;
  Object.assign(delivery.cart(), { delivery: { address }, tenders: [{ kind: 'cash', way: 'cash' }] });
  const heard: OrderOutcome[] = [];
  sentOrders.listen(wish.cartId, (outcome) => heard.push(outcome));
  const answer = holdAnswers(isOrder);
  sentOrders.send(wish, {});
  await pass(12);
  // The shopper has left, and pressed again.
  sentOrders.lookAgain(wish.cartId);
  await pass(20);
  answer();
  await pass(1);
  expect(heard).toMatchObject([{ kind: 'placed', order: expect.anything() }]);
});

test.each([
  ['is refused', () => phone.switchTo('guestCartTokens', 'expire now')],
  ['has run out', () => void vi.setSystemTime(Date.now() + 3600 * s)],
])('a guest hears of an order, and of its code, though the cart’s token %s', async (_, end) => {
  const { wish } = await unansweredGuest();
  const heard: OrderOutcome[] = [];
  sentOrders.listen(wish.cartId, (outcome) => heard.push(outcome));
  sentOrders.send(wish, {});
  await pass(1);
  delivery.cart().order = 'made after all';
  end();
  await pass(16);
  expect(heard).toMatchObject([{ kind: 'placed', guestToken: expect.stringMatching(/./) }]);
});

test('a guest’s cart whose payment is on its way stays out of the basket of who signs in', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const guests = (await savedGuestCart())!;
  const wish = { cartId: guests.code, guid: guests.guid };
  const order = { wish, shopper: '', sentAt: Date.now(), until: 0, told: 'pending' };
  await LocalStorage.set(LocalStorageKeys.UNFINISHED_ORDER, [order]);
  await sentOrders.resume();
  await signIn();
  await phone.read();
  expect(await savedGuestCart()).toEqual(guests);
});
