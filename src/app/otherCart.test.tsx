import { act, cleanup } from '@testing-library/react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ordersAwaitingOutcome, type SentOrder } from '@/features/cart/services/ordersAwaitingOutcome';
import { CartActions } from '@/features/cart/state/CartActions';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { cartState } from '@/features/cart/state/sharedCartSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { getCardKey } from '@/features/payment/checkout/pickWay';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { showOutcomeAndUpdateCart } from '@/features/payment/order/showOutcomeAndUpdateCart';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { beginGiftCardPayment, openPayment, payWith } from '@/testing/payment';
import { phone, putInBasket } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { recordTraffic } from '@/testing/traffic';

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;
const { email } = shopper;

beforeEach(async () => {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
});
afterEach(cleanup);

const signIn = async () => AuthService.enter(await AuthService.signInWithPassword(email, shopper.password));

type StoredCart = ReturnType<typeof phone.storedCart>;
type Traffic = ReturnType<typeof recordTraffic>;

/** Requests that may change this cart, one in each line. */
const findChanges = ({ code, guid }: Pick<StoredCart, 'code' | 'guid'>, traffic: Traffic): string =>
  traffic
    .map(({ request }) => request)
    .filter((request) => /^(POST|PUT|PATCH|DELETE) .*\/svc\/(commerce|broadleaf)/.test(request))
    .filter((request) => request.includes(code) || request.includes(guid))
    .join('\n');

/** A basket with its own delivery, code and wallet. */
async function fillBasket(): Promise<StoredCart> {
  await signIn();
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.addCode('WELCOME10');
  await CheckoutService.setWalletUsed(true);
  const [card] = CheckoutService.read(phone.store.getState())!.cards;
  const way = { wayCode: wayCodes.CREDIT_CARD, cardKey: getCardKey(card) };
  orderChoices.change(phone.basket().code, { way });
  await allQuiet();
  return phone.storedCart(email);
}

/** Buys a product directly, up to its payment. */
async function buyNow(): Promise<void> {
  const code = phone.skuOf(special.standard);
  await dispatchAndWait((callback) => CartActions.buyNow({ code, quantity: 1, callback }));
  const { cart } = cartState(phone.store.getState()).buyNow!.qrtBillingPageData as { cart: StoredCart };
  const [{ id }] = accountOf(shopper).addresses;
  const ids = { cartId: cart.code, guid: cart.guid };
  await dispatchAndWait((callback) => CartActions.sendDeliveryAddress({ ...ids, address: { id }, callback }));
}

const skusOf = ({ lines }: { lines: { sku: string; quantity: number }[] }) =>
  lines.map(({ sku, quantity }) => `${quantity} ${sku}`);

const purchases: [string, () => Promise<void>, object, sku: string][] = [
  ['gift cards', beginGiftCardPayment, { fromGiftCard: true }, special.giftCard.colours[0].skus[0].sku],
];
if (isHybris) purchases.push(['a product bought directly', buyNow, {}, phone.skuOf(special.standard)]);

test.each(purchases)(
  'paying %s changes nothing in the basket, which is then paid as it was',
  async (_, begin, params, sku) => {
    const basket = await fillBasket();
    const before = structuredClone(basket);
    const choices = orderChoices.of(phone.basket().code);
    const traffic = recordTraffic();
    await begin();
    await openPayment(params);
    await act(phone.read);
    await payWith('122', 'paymentProblem');
    await payWith('120', 'confirmation');
    await allQuiet();
    expect(findChanges(basket, traffic)).toBe('');
    expect(basket).toEqual(before);
    expect(phone.store.getState().orderChoices).toEqual([choices]);
    expect(ordersNow().map(skusOf)).toEqual([[`1 ${sku}`]]);

    cleanup();
    await phone.read();
    await sendCartHome(email);
    await openPayment();
    await payWith('120', 'confirmation');
    expect(ordersNow().map(skusOf)).toEqual([skusOf(before), [`1 ${sku}`]]);
    expect(phone.store.getState().orderChoices).toEqual([]);
  },
);

test.each(purchases)('paying the basket changes nothing in %s whose payment was left', async (_, begin) => {
  const basket = await fillBasket();
  await begin();
  const { cartId: code, guid } = CheckoutService.read(phone.store.getState())!.ids;
  const traffic = recordTraffic();
  // Hybris asks for the delivery first.
  if (isHybris) await sendCartHome(email);
  await openPayment();
  await payWith('120', 'confirmation');
  await allQuiet();
  expect(findChanges({ code, guid }, traffic)).toBe('');
  expect(ordersNow().map(skusOf)).toEqual([skusOf(basket)]);
});

test.each(purchases)(
  'an order of the basket that turns up late does not disturb the payment of %s',
  async (_, begin, params, sku) => {
    const basket = await fillBasket();
    const path = isHybris ? '/orders' : '/cash-order';
    await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true);
    const { ids, total } = CheckoutService.read(phone.store.getState())!;
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
    const request = { ...ids, total, paymentMode: wayCodes.COD };
    await sentOrders.send(request, {});
    await begin();
    await openPayment(params);
    await sentOrders.findAndShowOrder(request);
    await allQuiet();
    const traffic = recordTraffic();
    await payWith('120', 'confirmation');
    await allQuiet();
    expect(findChanges(basket, traffic)).toBe('');
    expect(ordersNow().map(skusOf)).toEqual([[`1 ${sku}`], skusOf(basket)]);
  },
);

test.each<[string, (order: SentOrder) => Promise<unknown>]>([
  [
    'turns up after the sign-in',
    async (order) => {
      await ordersAwaitingOutcome.remove(order);
      await showOutcomeAndUpdateCart(order.request, { kind: 'placed' });
    },
  ],
  [
    'stays unconfirmed for long',
    (order) => ordersAwaitingOutcome.update(order, { told: 'expected', followedUntil: 0 }),
  ],
])('what a guest has ordered is not bought again by the member, if the order %s', async (_, settle) => {
  await putInBasket(phone.skuOf(special.coloursOnly));
  await phone.read();
  const { code, guid } = phone.basket();
  const order = await ordersAwaitingOutcome.add({ cartId: code, guid, total: 0, paymentMode: wayCodes.COD });
  const traffic = recordTraffic();
  await signIn();
  await settle(order);
  await phone.read();
  await allQuiet();
  expect(findChanges({ code, guid }, traffic)).toBe('');
  expect(phone.pieces().map(([name]) => name)).not.toContain(special.coloursOnly.name.en);
});
