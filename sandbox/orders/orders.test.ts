import { beforeEach, describe, expect, test } from 'vitest';
import { openCart } from '../cart/carts';
import { add } from '../cart/changes';
import { applyVoucher } from '../cart/vouchers';
import { special } from '../catalogue/catalogue';
import { areas } from '../catalogue/places';
import { shoppers } from '../catalogue/shoppers';
import type { SpecialName } from '../catalogue/special';
import { chooseDelivery } from '../delivery/chooseDelivery';
import { balanceOf } from '../loyalty/ledger';
import { messagesOf } from '../messages/messages';
import { answerAttempt, openAttempt } from '../payment/attempts';
import type { Tender } from '../payment/payments';
import { pricedFor } from '../payment/tenders';
import { addAccount } from '../people/accounts';
import { stockOf } from '../stock/stock';
import { World } from '../world';
import { arrivalOf } from './arrival';
import { askReturn, cancel } from './cancelAndReturn';
import { cartOfOrder } from './cartOfOrder';
import { cashCodeOf } from './cashCode';
import { placeOrder } from './placeOrder';
import { step } from './step';

const { vip } = shoppers;
const owner = vip.email;
const skuOf = (name: SpecialName) => special[name].colours[0].skus[0].sku;

let world: World;
beforeEach(() => {
  world = new World();
});

function filledCart(goods: [SpecialName, number][], tenders: Tender[] = [{ kind: 'card' }]) {
  const cart = openCart(world, 'ae', owner);
  cart.lines = [];
  for (const [name, quantity] of goods) add(world, cart, { code: skuOf(name), quantity });
  return Object.assign(cart, { tenders, delivery: { address: vip.addresses[0] } });
}

const buyer = { source: 'hybris', email: owner, mobile: '971501234567' } as const;
const wallet = () => balanceOf(world, owner, 'refunds') + balanceOf(world, owner, 'promotional');
const points = (state?: 'pending') => balanceOf(world, owner, 'points', state);
/** What an order changes: stock, wallet, points and pending points. */
const holdings = () => [stockOf(world, skuOf('standard')), wallet(), points(), points('pending')];

describe('placing an order', () => {
  test('takes the pieces from stock and the money from the wallet, and promises points', () => {
    const before = holdings();
    const cart = filledCart([['standard', 3]], [{ kind: 'wallet', amount: 100 }, { kind: 'card' }]);
    const order = placeOrder(world, cart, buyer);
    expect(order.payments.map(({ kind, amount }) => [kind, amount])).toEqual([
      ['wallet', 100],
      ['card', 77],
    ]);
    expect(holdings()).toEqual([before[0] - 3, before[1] - 100, before[2], 57]);
    expect(messagesOf(world)).toHaveLength(1);
  });

  test('goods that were ordered for the same day are due on it', () => {
    const order = placeOrder(world, Object.assign(filledCart([['standard', 1]]), { isSameDay: true }), buyer);
    expect(arrivalOf(order, order.parcels[0]).due).toBe(new Date(order.placedAt).toISOString());
  });

  test('an order keeps its prices when its buyer becomes a paying member', () => {
    const cart = filledCart([
      ['membership', 1],
      ['freeGift', 1],
    ]);
    const order = placeOrder(world, cart, buyer);
    expect(pricedFor(world, cartOfOrder(world, order)).total).toBe(order.payments[0].amount);
  });

  test('a guest’s order goes to an account that is created later with the same e-mail address', () => {
    const guest = { ...buyer, email: 'salma@example.com' };
    const cart = Object.assign(filledCart([['standard', 1]]), { owner: undefined });
    const order = placeOrder(world, cart, guest);
    expect(order.owner).toBeUndefined();
    const { email } = addAccount(world, { ...vip, email: guest.email, country: 'ae' });
    expect(order.owner).toBe(email);
  });

  test.each(['refused', 'cancelled'] as const)(
    'an order whose payment was %s keeps its goods when the shopper goes on with them',
    (answer) => {
      world.settingsOf('commerce').switches.secondForms = 'on';
      const cart = filledCart([['standard', 1]]);
      const attempt = openAttempt(world, {
        kind: 'card',
        cart: cart.guid,
        owner,
        buyer,
        amount: 59,
        back: '',
      });
      answerAttempt(world, attempt, answer);
      add(world, openCart(world, 'ae', owner), { code: skuOf('thousands'), quantity: 1 });
      expect(cartOfOrder(world, attempt.order!).lines.map(({ sku }) => sku)).toEqual([skuOf('standard')]);
    },
  );

  test.each([
    ['out of stock', { standard: 24 }, [{ kind: 'card' }]],
    ['not enough', { standard: 1 }, [{ kind: 'wallet' }, { kind: 'points', amount: 1 }]],
  ] as const)('an order that is refused as "%s" changes nothing', (reason, goods, tenders) => {
    const cart = filledCart([['thousands', 2]], [...tenders]);
    if (reason === 'out of stock') {
      cart.lines = [{ id: '1', sku: skuOf('standard'), quantity: goods.standard + 1 }];
    }
    const before = holdings();
    expect(() => placeOrder(world, cart, buyer)).toThrow(reason);
    expect(holdings()).toEqual(before);
    expect(cart.order).toBeUndefined();
    expect(messagesOf(world)).toEqual([]);
  });

  test.each([
    ['Dubai Marina', 'store'],
    ['Hatta', 'courier'],
  ])('goods for %s are delivered by a %s', (name, by) => {
    const { code: area } = areas.find((one) => one.name.en === name)!;
    const cart = filledCart([['storeFulfilled', 1]]);
    const to = { address: { ...vip.addresses[0], area } };
    chooseDelivery(world, cart, { mode: 'home', to, area });
    expect(placeOrder(world, cart, buyer).parcels.map((parcel) => parcel.by)).toEqual([by]);
  });

  test('the discount of a promo code is divided among the lines without a rounding error', () => {
    const cart = filledCart([
      ['standard', 1],
      ['coloursOnly', 2],
      ['international', 1],
    ]);
    applyVoucher(world, cart, 'ZENTO5');
    const { lines, payments, deliveryCharge } = placeOrder(world, cart, buyer);
    const paid = lines.reduce((sum, line) => sum + line.paid, deliveryCharge);
    expect(paid).toBeCloseTo(payments[0].amount, 5);
  });
});

describe('a placed order', () => {
  const placed = (tenders?: Tender[]) =>
    placeOrder(
      world,
      filledCart(
        [
          ['standard', 3],
          ['largeItem', 1],
        ],
        tenders,
      ),
      buyer,
    );

  test('a delivered parcel has been packed and shipped, earns its points, and can’t be cancelled', () => {
    const start = points();
    const order = placed();
    const [parcel] = order.parcels;
    step(world, order, parcel, 'delivered');
    step(world, order, parcel, 'delivered');
    expect(parcel.steps.map(({ name }) => name)).toEqual(['placed', 'packed', 'shipped', 'delivered']);
    expect(points()).toBe(start + 57);
    expect(() => cancel(world, order, [{ entry: 0, quantity: 1 }])).toThrow('too late');
    expect(() => step(world, order, parcel, 'not delivered')).toThrow('wrong step');
  });

  test('cancelled pieces go into a parcel of their own, and their price is refunded', () => {
    const before = holdings();
    const order = placed([{ kind: 'wallet', amount: 200 }, { kind: 'card' }]);
    cancel(world, order, [{ entry: 0, quantity: 1 }]);
    expect(order.parcels.map(({ items }) => items)).toEqual([
      [{ entry: 0, quantity: 2 }],
      [{ entry: 1, quantity: 1 }],
      [{ entry: 0, quantity: 1 }],
    ]);
    expect(order.payments.at(-1)?.givenBack).toBe(59);
    expect(() => cancel(world, order, [{ entry: 0, quantity: 3 }])).toThrow('too late');
    cancel(world, order, [
      { entry: 0, quantity: 2 },
      { entry: 1, quantity: 1 },
    ]);
    // The delivery charge is refunded too, now that everything is cancelled.
    for (const { amount, givenBack } of order.payments) expect(givenBack).toBe(amount);
    expect(holdings()).toEqual(before);
  });

  test('a warranty and a free gift are cancelled and returned with their article, and refunded', () => {
    const cart = filledCart([]);
    const extras = [{ code: skuOf('warrantyFourYears'), quantity: 2 }];
    add(world, cart, { code: skuOf('appliance'), quantity: 2, extras });
    const order = placeOrder(world, cart, buyer);
    const washer = special.appliance.prices.ae.now + special.warrantyFourYears.prices.ae.now;

    cancel(world, order, [{ entry: 0, quantity: 1 }]);
    expect(order.refunded.outside).toBe(washer);
    const gone = order.parcels.filter(({ steps }) => steps.at(-1)?.name === 'cancelled');
    expect(gone.flatMap(({ items }) => items).map(({ entry, quantity }) => [entry, quantity])).toEqual([
      [0, 1],
      [1, 1],
      [2, 1],
    ]);

    for (const parcel of order.parcels) if (!gone.includes(parcel)) step(world, order, parcel, 'delivered');
    const items = [{ entry: 0, quantity: 1, reason: 'TOO_BIG', note: '' }];
    const back = askReturn(world, order, items, 'source');
    expect(back.items.map(({ entry }) => entry)).toEqual([0, 1, 2]);
    for (const name of ['return collected', 'refunded'] as const) step(world, order, back, name);
    expect(order.refunded.outside).toBe(2 * washer);
  });

  test('returned pieces are in stock again once collected, and are refunded later, to the wallet if asked for', () => {
    const order = placed();
    step(world, order, order.parcels[0], 'delivered');
    const [stock, money, earned] = holdings();
    const items = [{ entry: 0, quantity: 2, reason: 'TOO_BIG', note: '' }];
    const back = askReturn(world, order, items, 'wallet');
    expect(() => askReturn(world, order, items, 'wallet')).toThrow('too late');
    step(world, order, back, 'return collected');
    expect(holdings().slice(0, 3)).toEqual([stock + 2, money, earned]);
    step(world, order, back, 'refunded');
    expect(holdings().slice(0, 3)).toEqual([stock + 2, money + 118, earned - 39]);
    expect(order.refunded).toEqual({ outside: 0, giftCards: 0, here: 118 });
  });

  test('an order in cash is packed only after its code was entered, and is paid on delivery', () => {
    const order = placed([{ kind: 'cash' }]);
    expect(order.payments[0].amount).toBe(3 * 59 + special.largeItem.prices.ae.now + 10);
    expect(() => step(world, order, order.parcels[0], 'packed')).toThrow('not confirmed');
    cashCodeOf(world, order)!.send();
    const code = /\d{5}$/.exec(messagesOf(world).at(-1)!.text)![0];
    expect(cashCodeOf(world, order)!.check(code)).toBe('right');
    // Nobody has paid for it yet.
    cancel(world, order, [{ entry: 0, quantity: 1 }]);
    for (const parcel of order.parcels.slice(0, 2)) step(world, order, parcel, 'delivered');
    expect(order.payments[0].state).toBe('paid');
    expect(order.refunded).toEqual({ outside: 0, giftCards: 0, here: 0 });
  });
});
