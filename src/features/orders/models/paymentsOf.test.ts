/*
 * Places orders in a simulated shop, reads them back through readOrder and checks that payments,
 * cost and summary rows agree with what was tendered. Most tests follow one path: orderWithVase
 * returns an order number, pastOrders finds that order again, and its JSON goes through the same
 * functions as a real answer. Some tests then alter the JSON, or cancel pieces first, to see when
 * an amount is still stated and when it is withheld. Hybris and the other back ends differ in what
 * they send, so isHybris picks the shopper and skips tests that fit only one of them.
 */
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { copyWith } from '@/models/model';
import { isHybris } from '@/root';
import { catalogue, special } from '@/testing/catalogue';
import { giftCardsOf } from '@/testing/checkout';
import { cancelPieces, orderWithVase, pastOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { cast, shoppers } from '@/testing/shoppers';
import { priceText } from '@/utils/priceText';
import { OrderService } from '../services/OrderService';
import { openHistory } from '../services/orderHistory';
import { readOrder } from '../services/readOrder';
import { paymentPicture } from '../waysToPay';
import type { Order } from './Order';
import { costOf, isCostExplained, paidText, paymentsOf, summaryOf } from './paymentsOf';

const skuOf = (name: keyof typeof special) => special[name].colours[0].skus[0].sku;
const { email, password, country } = isHybris ? shoppers.regular : cast.kw.regular;

test('an order’s cost includes payments from the wallet and with points', async () => {
  const all = await pastOrders(email);
  // Without this check the test could pass on a history that has no wallet payment at all.
  const mixed = all.filter(({ order }) => order.payments.some(({ kind }) => kind === 'wallet'));
  expect(mixed.length).toBeGreaterThan(0);
  for (const { order, json } of all.slice(0, 30)) {
    // A payment of 0 is left out here because paymentsOf drops a rest of 0 too.
    const paid = order.payments.filter(({ amount }) => amount > 0);
    const parsedOrder = readOrder(json);
    expect(paymentsOf(parsedOrder).map(({ amount }) => amount)).toEqual(paid.map(({ amount }) => amount));
    expect(costOf(parsedOrder)).toBeCloseTo(paid.reduce((sum, { amount }) => sum + amount, 0));
  }
});

test('the cost rows of an order add up to its cost, however it was paid and whichever back end has it', async () => {
  await phone.begin();
  const [{ number: giftCard }] = giftCardsOf(country);
  // The orders are placed before the history is loaded, so that the pages below include them.
  orderWithVase(email, { tenders: [{ kind: 'giftCard', giftCard }, { kind: 'card' }] });
  if (isHybris) orderWithVase(email, { donation: 5 });
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const history = openHistory();
  const orders: Order[] = [];
  // The total starts at 1 only to let the loop begin; the first page replaces it with the real
  // number of hits.
  for (let page = 0, total = 1; orders.length < total; page += 1) {
    const { items, totalHits } = await history.load(page, '240');
    orders.push(...items);
    total = totalHits;
  }
  for (const listed of orders) {
    const order = readOrder(await OrderService.getOrderDetails(listed.code, listed.source));
    const sum = order.costRows.reduce((all, { amount = 0 }) => all + amount, 0);
    // One decimal allows a difference just under 0.05, since back ends round each amount. The
    // listed order must reach the same cost as the details, though it may have to take it from
    // listedCost.
    expect(costOf(order), order.code).toBeCloseTo(sum, 1);
    expect(costOf(listed), order.code).toBeCloseTo(sum, 1);
  }
});

test.runIf(isHybris).each([false, true])(
  'the delivery of large items has a row of its own after the order, beside same-day delivery: %s',
  async (isSameDay) => {
    // A product without a price counts as 0 here and so as cheap.
    const isCheapAndLarge = ({ delivery, colours: [{ skus }] }: typeof special.standard) =>
      delivery.largeItem && (skus[0].prices?.ae.now ?? 0) < 500;
    const [{ skus }] = catalogue().products.find(isCheapAndLarge)!.colours;
    const lines = [skus[0].sku, skuOf('standard')].map((sku) => ({ id: sku, sku, quantity: 1 }));
    const number = orderWithVase(email, { lines, isSameDay });
    const { json, order } = (await pastOrders(email)).find((one) => one.order.number === number)!;
    const summary = summaryOf(readOrder(json))!;
    // The first row is skipped. After it come the order's own delivery, 30 on the same day or else
    // 15, and then 99 for the large item.
    expect(summary.rows.slice(1).map(({ amount }) => amount)).toEqual([isSameDay ? 30 : 15, 99]);
    expect(summary.total).toBe(order.payments[0].amount);
  },
);

test('two gift cards are shown in one row with a picture, on the confirmation and later', async () => {
  const { email: buyer, country: home } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  const cards = giftCardsOf(home).slice(0, 2);
  // Two cards of 2 each must come out as a single payment of 4, because ownMoneyOf sums by kind.
  const tenders = cards.map(({ number: giftCard }) => ({ kind: 'giftCard' as const, giftCard, amount: 2 }));
  const number = orderWithVase(buyer, { tenders: [...tenders, { kind: 'card' }] });
  const { json, placed } = (await pastOrders(buyer)).find(({ order }) => order.number === number)!;
  for (const form of [placed, json]) {
    const payments = paymentsOf(readOrder(form));
    expect(payments.map(({ amount }) => amount)).toEqual([4, expect.any(Number)]);
    expect(payments.map(({ picture }) => paymentPicture(picture))).not.toContain(undefined);
  }
});

test.runIf(!isHybris)('a few fils from a gift card are taken off the card’s payment once', async () => {
  const { email: buyer, country: home } = shoppers.kuwaiti;
  // The tolerance in areEqual depends on the currency's decimals. With three it is 0.005, so 0.045
  // counts as a real difference. With two it would be 0.05: a total already lowered by 0.045 would
  // pass for the full cost, and restOf would take the gift card off again.
  await LocaleService.setLocale({ country: home });
  const [{ number: giftCard }] = giftCardsOf(home);
  const tenders = [{ kind: 'giftCard' as const, giftCard, amount: 0.045 }, { kind: 'card' as const }];
  const number = orderWithVase(buyer, { tenders });
  const { order, placed, json } = (await pastOrders(buyer)).find(({ order }) => order.number === number)!;
  const amounts = order.payments.map(({ amount }) => amount);
  for (const form of [placed, json])
    expect(paymentsOf(readOrder(form)).map(({ amount }) => amount)).toEqual(amounts);
});

// Entries count the order's lines from 0. The last case doesn't name the warranty, which hangs on
// the appliance through its parent.
test.each([
  ['one of two pieces', [{ entry: 0, quantity: 1 }]],
  ['a line', [{ entry: 1, quantity: 1 }]],
  [
    'all',
    [
      { entry: 0, quantity: 2 },
      { entry: 1, quantity: 1 },
    ],
  ],
])('a cash order with %s cancelled shows what is left to pay on delivery', async (_, pieces) => {
  const lines = [
    { id: '1', sku: skuOf('appliance'), quantity: 2 },
    { id: '2', sku: skuOf('standard'), quantity: 1 },
    { id: '3', sku: skuOf('warrantyFourYears'), quantity: 2, parent: '1' },
  ];
  const { email: buyer } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  const number = orderWithVase(buyer, {
    lines,
    vouchers: ['ZENTO5'],
    tenders: [{ kind: 'cash', way: 'cash' }],
  });
  // Looks the order up afresh on each call, so that the second reading sees the cancellation.
  const read = async () =>
    readOrder((await pastOrders(buyer)).find(({ order }) => order.number === number)!.json);
  const before = await read();
  const cost = costOf(before);
  expect(paymentsOf(before).map(({ amount }) => amount)).toEqual([cost]);

  const left = cancelPieces(number, pieces);
  const after = await read();
  // With nothing left to pay, paymentsOf leaves the cash out instead of listing it as 0.
  expect(paymentsOf(after).map(({ amount }) => amount)).toEqual(left > 0 ? [expect.closeTo(left, 1)] : []);
  // The cost is that of the day the order was placed, so cancelling must not change it.
  expect(costOf(after)).toBe(cost);
  const { rows, total } = summaryOf(after)!;
  // When all is cancelled, the total falls back to the whole cost and no row for cancelled items
  // is added. Otherwise that negative row brings the sum down to what is left.
  expect(total).toBeCloseTo(left > 0 ? left : cost!, 1);
  expect(rows.reduce((sum, { amount = 0 }) => sum + amount, 0)).toBeCloseTo(total, 1);
});

test.runIf(isHybris)('an offer on the whole order has its own row, cashback takes nothing off', async () => {
  const number = orderWithVase(email, { tenders: [{ kind: 'card' }] });
  const { json } = (await pastOrders(email)).find(({ order }) => order.number === number)!;
  // The total is 3 lower than the rows explain, and the offer's row has to account for exactly
  // that gap.
  const total = costOf(readOrder(json))! - 3;
  const readWithOffer = (promotionType: string) =>
    readOrder({
      ...json,
      totalPrice: { value: total },
      appliedOrderPromotions: [{ promotion: { promotionType } }],
    });
  const summary = summaryOf(readWithOffer('Order threshold'))!;
  expect(summary.total).toBe(total);
  expect(summary.rows.at(-1)).toMatchObject({ title: 'Promotional discount', amount: -3 });
  // Cashback gets no row, so the rows stay 3 above the total. With neither ownMoney nor listedCost
  // to fall back on, costOf gives undefined, and so does summaryOf.
  expect(summaryOf(readWithOffer('WALLET_CASHBACK_PROMOTION'))).toBeUndefined();
});

test.runIf(isHybris)(
  'a gift card counts once, whether the total is the full cost or the rest to pay',
  async () => {
    const [{ number: giftCard }] = giftCardsOf(country);
    const number = orderWithVase(email, {
      tenders: [{ kind: 'giftCard', giftCard, amount: 9 }, { kind: 'card' }],
    });
    const { json } = (await pastOrders(email)).find(({ order }) => order.number === number)!;
    const order = readOrder(json);
    const cost = costOf(order)!;
    // If the total equals the sum of the rows, restOf takes the 9 off; if it is already lower by
    // 9, it stands as it is. Both must end in the same payments.
    const costlyOrder = readOrder({ ...json, totalPrice: { value: cost } });
    expect([costOf(costlyOrder), paymentsOf(costlyOrder)]).toEqual([cost, paymentsOf(order)]);
  },
);

test('cancelled pieces take no more off a cash order than the cash, gift cards stay', async () => {
  const { email: buyer, country: home } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  const [, { number: giftCard }] = giftCardsOf(home);
  const number = orderWithVase(buyer, {
    lines: [
      { id: '1', sku: skuOf('appliance'), quantity: 1 },
      { id: '2', sku: skuOf('standard'), quantity: 1 },
    ],
    tenders: [
      { kind: 'giftCard', giftCard },
      { kind: 'cash', way: 'cash' },
    ],
  });
  // The appliance costs at least as much as the cash part, so cancelledCashOf stops at restOf.
  // Otherwise the cash would fall below zero and eat into the gift card.
  cancelPieces(number, [{ entry: 0, quantity: 1 }]);
  const { json } = (await pastOrders(buyer)).find(({ order }) => order.number === number)!;
  const [{ name, amount }, ...otherPayments] = paymentsOf(readOrder(json));
  expect([name, otherPayments]).toEqual(['Gift card', []]);
  expect(paidText(readOrder(json))).toBe(priceText(amount));
});

test.runIf(isHybris)(
  'an order without its gift cards only has a cost if something else states it',
  async () => {
    const [{ number: giftCard }] = giftCardsOf(country);
    const number = orderWithVase(email, {
      tenders: [{ kind: 'giftCard', giftCard, amount: 9 }, { kind: 'card' }],
    });
    const { json } = (await pastOrders(email)).find(({ order }) => order.number === number)!;
    const cost = costOf(readOrder(json))!;
    // The rows still add up to the full cost while the total is 9 lower, and nothing names the
    // difference. The card's own amount remains known, so it is still listed.
    const order = readOrder({ ...json, appliedGiftCards: undefined });
    expect([costOf(order), paidText(order)]).toEqual([undefined, '']);
    expect(paymentsOf(order).map(({ amount }) => amount)).toEqual([cost - 9]);
    // Another phone may have changed the cart after this one's payment step.
    expect(costOf(readOrder({ ...json, ownMoney: 5 }))).toBe(cost);
    expect(paidText(copyWith(order, { listedCost: cost }))).toContain(String(cost));
    // The savings by a bank's offer are whatever the total is lower by, so they would include the gift card.
    const promotion = { promotionType: 'PAYMENT_MODE_CARD_PROMOTION' };
    const withOffer = { ...json, appliedGiftCards: undefined, appliedOrderPromotions: [{ promotion }] };
    // Here ownMoney states the missing 9, which makes the cost known again. The rows, lowered by
    // the supposed offer, still don't reach it, so the order counts as unexplained.
    const ordered = readOrder({ ...withOffer, ownMoney: 9 });
    expect([costOf(ordered), isCostExplained(ordered)]).toEqual([cost, false]);
  },
);

test.runIf(isHybris)('an amount that an unreadable discount would change is not shown', async () => {
  const lines = [{ id: '1', sku: skuOf('appliance'), quantity: 2 }];
  const tenders = [{ kind: 'cash' as const, way: 'cash' as const }];
  const number = orderWithVase(email, { lines, vouchers: ['ZENTO5'], tenders });
  cancelPieces(number, [{ entry: 0, quantity: 1 }]);
  const { json } = (await pastOrders(email)).find(({ order }) => order.number === number)!;
  // Shows that the amount is readable while the voucher is there, so the empty text below comes
  // from its removal alone.
  expect(paidText(readOrder(json))).toMatch(/\d/);
  const order = readOrder({ ...json, appliedVouchersInfo: undefined });
  // The payment keeps its name but loses its amount: the voucher's share in the cancelled piece is
  // unknown, so cancelledCashOf gives undefined.
  expect(paymentsOf(order)).toMatchObject([{ name: 'Cash on delivery', amount: undefined }]);
  expect([paidText(order), isCostExplained(order)]).toEqual(['', false]);
});
