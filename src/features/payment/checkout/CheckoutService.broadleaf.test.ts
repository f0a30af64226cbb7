import { beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { special } from '@/testing/catalogue';
import { giftCardsOf, sendCartHome } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { cast } from '@/testing/shoppers';
import { paymentEvents } from '../paymentEvents';
import { getOrderEmail } from './broadleaf/encodePaymentContext';
import { CheckoutService } from './CheckoutService';
import { hasSameDestination } from './checkoutKeys';

const { email, password, country, firstName, mobile } = cast.kw.layla;
const collector = { customerName: firstName, email, mobileNumber: mobile.number };

const cart = () => phone.storedCart(email);
/** Address, recipient and date of the order. */
const facts = () => {
  const { mode, delivery: to, recipient, slot } = cart();
  const address = to && 'address' in to ? to.address : undefined;
  // The service ends the first line with a full stop.
  const line1 = address?.line1.replace(/\.$/, '');
  const place = address
    ? { id: address.id, area: address.area, lines: [line1, address.line2, address.landmark] }
    : to;
  return structuredClone({ mode, place, recipient, slot: slot?.id });
};

const choose = (wayCode: string) => CheckoutService.sendWayAndReprice({ wayCode }, () => true);
const wayNow = () => cart().tenders.find(({ way }) => way)?.way;

beforeEach(async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
});

async function bringHome(): Promise<void> {
  const { dispatch, getState } = phone.store;
  await new Promise((callback) => dispatch(UserActions.fetchUserAddresses({ callback })));
  const [address] = UserSelector.getUserAddresses(getState());
  await deliverBy({ mode: 'home', address, slots: {} });
}

const toStore = { mode: 'store', delivery: { store: delivery.store('kw').locationNumber } };
const toPoint = { mode: 'point', delivery: { point: delivery.point('kw') } };

test.each<[string, () => unknown]>([
  ['was chosen on this phone', bringHome],
  ['was chosen before the app was closed', () => {}],
  ['is collected in a store', () => Object.assign(cart(), toStore)],
  ['is collected at a point', () => Object.assign(cart(), toPoint)],
  [
    'is collected at a point that only its fulfilment group names',
    () => {
      phone.switchTo('secondForms', 'on');
      Object.assign(cart(), toPoint);
    },
  ],
  [
    'has a booked day',
    async () => {
      phone.switchTo('agreedNames', 'off');
      await phone.settled(phone.add(phone.skuOf(special.largeItem)));
      Object.assign(cart(), { slot: delivery.slot(cart().area) });
    },
  ],
  [
    'has a large item that comes by courier, as the service decides by the address’s zone',
    async () => {
      answerWith('/any', {});
      phone.switchTo('largeItems', 'by courier');
      await phone.settled(phone.add(phone.skuOf(special.largeItem)));
    },
  ],
  [
    'has a large item that comes on a day agreed later',
    async () => {
      phone.switchTo('largeItems', 'on a day agreed later');
      await phone.settled(phone.add(phone.skuOf(special.largeItem)));
    },
  ],
])('choosing another way to pay does not change a delivery that %s', async (_, deliver) => {
  await deliver();
  await CheckoutService.loadAndRepriceCheckout();
  const before = facts();
  await choose(wayCodes.KNET);
  expect(wayNow()).toBe('knet');
  expect(facts()).toEqual(before);
});

test('a cart that other money pays is opened again without a way to pay', async () => {
  await CheckoutService.loadAndRepriceCheckout();
  const bodies = bodiesTo('fulfillment-groups');
  expect(await CheckoutService.reopenCart({ wayCode: wayCodes.ZERO_COST })).toBe(true);
  expect(bodies).toEqual([]);
});

test.each<[string, () => Promise<void>]>([
  ['an address', bringHome],
  [
    'a collection point',
    () => deliverBy({ mode: 'point', pointId: delivery.point('kw'), collector, slots: {} }),
  ],
])('an order to %s can be paid though a later answer names the place by its id alone', async (_, deliver) => {
  await deliver();
  await CheckoutService.loadAndRepriceCheckout();
  const { destination } = CheckoutService.read(phone.store.getState())!;
  reword('"address":', '"former":');
  await CheckoutService.reloadAndRepriceCart();
  const checkout = CheckoutService.read(phone.store.getState())!;
  expect(getCurrentCart()!.fulfillmentGroups![0].address).toBeUndefined();
  expect(checkout).toMatchObject({ isPlaceMissing: false, destination: { kind: destination!.kind } });
  expect(hasSameDestination(checkout, { ...checkout, destination })).toBe(true);
});

test('a guest’s payment has an e-mail address though a later answer names the place by its id alone', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await deliverBy({ mode: 'point', pointId: delivery.point('kw'), collector, slots: {} });
  reword('"address":', '"former":');
  await phone.read();
  expect(getOrderEmail()).toBe(email);
});

test('another way to pay leaves an address as another phone has corrected it', async () => {
  const { dispatch, getState } = phone.store;
  await new Promise((callback) => dispatch(UserActions.fetchUserAddresses({ callback })));
  const [address] = UserSelector.getUserAddresses(getState());
  await deliverBy({ mode: 'home', address, slots: {} });
  Object.assign((cart().delivery as { address: object }).address, { line1: 'Villa 99' });
  cart().version += 1;
  await phone.read();
  await CheckoutService.loadAndRepriceCheckout();
  await choose(wayCodes.COD);
  expect(facts().place).toMatchObject({ lines: expect.arrayContaining(['Villa 99']) });
});

test.each([true, false])(
  'cash is offered at a collection point only if that takes it: %s',
  async (takesCash) => {
    await deliverBy({ mode: 'point', pointId: delivery.point('kw', takesCash), collector, slots: {} });
    await CheckoutService.loadAndRepriceCheckout();
    const { ways } = CheckoutService.read(phone.store.getState())!;
    expect(ways.find(({ code }) => code === wayCodes.COD)?.enabled).toBe(takesCash);
  },
);

test('a booked day that the cart doesn’t show is kept: another way to pay needs another look at the delivery', async () => {
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  Object.assign(cart(), { slot: delivery.slot(cart().area) });
  phone.switchTo('agreedNames', 'on');
  await CheckoutService.loadAndRepriceCheckout();
  const before = facts();
  await expect(choose(wayCodes.KNET)).rejects.toThrow('Your delivery has changed');
  expect(facts()).toEqual(before);
});

test('a failed look at the delivery days is not reported as a failed change of the cart', async () => {
  phone.switchTo('largeItems', 'by courier');
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  await CheckoutService.loadAndRepriceCheckout();
  const events = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent');
  answerWith('/delivery-slots/', {}, 500);
  await expect(choose(wayCodes.KNET)).rejects.toThrow();
  expect(events).not.toHaveBeenCalled();
});

test('a delivery that is repeated after a restart has its region, and a time only for large items', async () => {
  const time = ['gdmsDeliveryDate', 'gdmsSlotStartTime', 'gdmsSlotEndTime', 'gdmdSlotId'];
  reword('"type":"SHIP"', `"type":"SHIP",${time.map((name) => `"${name}":"1"`).join()}`);
  await CheckoutService.loadAndRepriceCheckout();
  expect(getCurrentCart()?.fulfillmentGroups?.[0]).toMatchObject({ gdmdSlotId: '1' });
  const { fetch } = sandbox;
  const bodies: string[] = [];
  sandbox.fetch = async (request) => {
    if (request.url.includes('/fulfillment-groups')) bodies.push(await request.clone().text());
    return fetch(request);
  };
  await choose(wayCodes.KNET);
  const { address, attributes, ...fields } = JSON.parse(bodies[0]);
  expect(Object.keys(fields).filter((name) => time.includes(name))).toEqual([]);
  expect(attributes.regionCode).toMatch(/./);
  expect(attributes.regionCode).toBe(address.regionCode);
});

test('a cart priced for a card counts as priced for that card only, even without an offer for it', async () => {
  await CheckoutService.loadAndRepriceCheckout();
  const [card] = CheckoutService.read(phone.store.getState())!.cards;
  const cards = ['400000', '555555'].map((bin) => ({ ...card, bin }));
  for (const one of cards) {
    await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card: one }, () => true);
    const isChosen = cards.map((other) =>
      CheckoutService.isPricedFor({ wayCode: wayCodes.CREDIT_CARD, card: other }),
    );
    expect(isChosen).toEqual(cards.map((other) => other === one));
  }
});

test('another card, but nothing else, can be chosen while the cart’s payment is awaited', async () => {
  reword('"IN_PROCESS"', '"AWAITING_PAYMENT_RESULT"');
  for (const path of ['/pricing', '/fulfillment-groups/']) answerWith(path, {}, 409);
  await CheckoutService.loadAndRepriceCheckout();
  const { cards, wayCode } = CheckoutService.read(phone.store.getState())!;
  await CheckoutService.sendWayAndReprice({ wayCode, card: { ...cards[0], bin: '400000' } }, () => true);
  await expect(choose(wayCodes.COD)).rejects.toThrow('still finding out about your last order');
});

test('choosing another way to pay keeps a delivery that another phone has changed meanwhile', async () => {
  await bringHome();
  await CheckoutService.loadAndRepriceCheckout();
  Object.assign(cart(), toStore, { version: cart().version + 20 });
  await choose(wayCodes.KNET);
  expect([wayNow(), cart().mode]).toEqual(['knet', 'store']);
});

test.each(['empty', 'null', 'html'] as const)(
  'wallet and saved cards load after one bad answer (%s) and then stay; after two, payment works without them',
  async (failure) => {
    const loadWith = async (times: number) => {
      for (const path of ['/store-credit-accounts', '/saved-payments'])
        sandbox.shared.faults.push({ path, times, delay: 0, failure });
      await CheckoutService.loadAndRepriceCheckout();
      return CheckoutService.read(phone.store.getState())!;
    };
    const { total, wallet, cards } = await loadWith(2);
    expect([wallet, cards]).toEqual([undefined, []]);
    const whole = await loadWith(1);
    expect([whole.total, whole.wallet?.kind, whole.cards.length]).toEqual([total, 'wallet', 1]);
    expect(await loadWith(2)).toEqual(whole);

    await CheckoutService.setWalletUsed(true);
    expect((await loadWith(2)).wallet?.used).toBeGreaterThan(0);
  },
);

async function payByGiftCard(): Promise<void> {
  const worth = Math.max(...giftCardsOf(country).map(({ left }) => left));
  const { number, pin } = giftCardsOf(country).find(({ left }) => left === worth)!;
  await CheckoutService.addGiftCard(number, pin);
}

test.each([
  ['a gift card', payByGiftCard],
  [
    'a gift card whose answer was lost',
    async () => {
      sandbox.shared.faults.push({ path: '/giftCard', times: 1, delay: 0, failure: 'lost' });
      await expect(payByGiftCard()).rejects.toThrow();
      await CheckoutService.reloadAndRepriceCart();
    },
  ],
  [
    'a gift card from another phone',
    async () => {
      const [{ number }] = giftCardsOf(country).sort((one, other) => other.left - one.left);
      cart().tenders.push({ kind: 'giftCard', giftCard: number });
      await CheckoutService.loadAndRepriceCheckout();
    },
  ],
  [
    'credit vouchers',
    async () => {
      await CheckoutService.addCode('CREDIT5');
      await CheckoutService.addCode('CREDIT3');
    },
  ],
])('an order paid with %s has no fee for paying in cash', async (_, pay) => {
  cart().lines = [{ ...cart().lines[0], sku: phone.skuOf(special.standard), quantity: 1 }];
  await CheckoutService.loadAndRepriceCheckout();
  await choose(wayCodes.COD);
  expect(wayNow()).toBe('cash');
  await pay();
  expect(wayNow()).toBe('card');
});

test('saved cards and the wallet that arrive after the sign-out are not kept', async () => {
  let letThrough = () => {};
  const signedOut = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  const { fetch } = sandbox;
  const asked = vi.fn();
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    if (!/saved-payments|store-credit-accounts/.test(request.url)) return answer;
    asked();
    await signedOut;
    return answer;
  };
  const loading = CheckoutService.loadAndRepriceCheckout().catch(() => {});
  await vi.waitFor(() => expect(asked).toHaveBeenCalledTimes(2));
  await AuthService.signOut();
  letThrough();
  await loading;
  expect(CartSelector.getBillingDetails(phone.store.getState())).toBeNull();
});

test('articles that rule out cash are reported by the cart’s own count, even if its lines don’t name them', async () => {
  const count = '"codCategoryRestrictedItemCount":';
  reword(count, `${count}2,"former":`);
  await CheckoutService.loadAndRepriceCheckout();
  const checkout = CheckoutService.read(phone.store.getState())!;
  paymentEvents.cashBarred(checkout);
  const { ids, total } = checkout;
  const facts = { dline_item_count: 2, total_value: total, cart_id: ids.cartId };
  expect(await waitForKitEvents('GoogleAnalytics')).toContainEqual([
    'cod_disabled_dline',
    expect.objectContaining(facts),
  ]);
});
