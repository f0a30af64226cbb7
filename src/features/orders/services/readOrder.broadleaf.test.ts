/*
 * Checks how `readOrder` turns back-end answers into an order, mostly through what is derived from
 * it: `shipmentsOfOrder`, `paymentsOf` and `findOpenLines`. `orderWith` spreads changes over an
 * order of one lipstick in one parcel, so a case names just what differs. Pieces point at their
 * line through `orderItemId`, so the ids of the shared records have to keep matching. The later
 * tests build on `group`, `parcel`, `shirt` and `totals` instead, and move the same facts to the
 * different places where an answer may have them.
 */
import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { readMagentoOrder } from '../broadleaf/magentoOrder';
import { isCostExplained, paymentsOf } from '../models/paymentsOf';
import { shipmentsOfOrder } from '../models/shipmentsOfOrder';
import { findOpenLines } from '../returns/openLines';
import { readOrder } from './readOrder';

// Some tests compare visible texts such as 'Gift card' and 'Booked for', so the texts must be
// ready first. Returning the result lets Vitest wait if it is a promise.
beforeAll(() => I18nService.init());

const kwd = (amount: number) => ({ amount, currency: 'KWD' });
const choice = (label: string, value: string) => ({ label, value });

/**
 * With both `ShadeColor` and `Color` present, the shade is expected as the colour. Colours are
 * read from the label, but the size from the value. The `internalAttributes` make this a vendor's
 * article; tests that need an ordinary one replace them with an empty object.
 */
const lipstick = {
  id: '11',
  sku: 'L1',
  productId: 'L',
  name: 'Lipstick',
  total: kwd(12),
  attributeChoices: {
    ShadeColor: choice('Rose', '#e06'),
    Color: choice('Red', '#f00'),
    Size: choice('Size', '3 g'),
  },
  internalAttributes: {
    inventoryType: 'PHYSICAL',
    vendorType: 'DROPSHIP',
    vendorCode: 'V1',
    concept: 'zento',
  },
};
/**
 * The amounts differ, so a result shows which one was read: two pieces at 5 are 10 before
 * discounts and 9 after, while the line itself says 12.
 */
const pieces = {
  id: '21',
  orderItemId: '11',
  quantity: 2,
  unitMerchandisePrice: kwd(5),
  merchandiseSubtotal: kwd(10),
  merchandiseTotal: kwd(9),
};

/** An order of one article in one parcel. */
const orderWith = (item: object = {}, parcel: object = {}, line: object = {}) =>
  readOrder({
    id: 'record',
    orderNumber: '80000001',
    orderItems: [{ ...lipstick, ...line }],
    orderFulfilments: [
      { id: '31', type: 'SHIP', status: 'Shipped', items: [{ ...pieces, ...item }], ...parcel },
    ],
    payments: [
      { type: 'STORE_CREDIT', gatewayType: 'QRT_OVANTI_PAY', amount: '2' },
      { type: 'STORE_CREDIT', gatewayType: 'QRT_OVANTI_PAY', amount: '1.5' },
      { type: 'CREDIT_CARD', gatewayType: 'PASSTHROUGH', amount: '5.5', cardNumber: '411111******1111' },
    ],
  });

test('an article has the details of its order line and the price of its pieces', () => {
  const order = orderWith();
  const [shipment] = shipmentsOfOrder(order);
  expect(shipment).toMatchObject({ kind: 'vendor', id: '31' });
  expect(shipment.entries).toMatchObject([{ name: 'Lipstick', color: 'Rose', size: '3 g', quantity: 2 }]);
  // The pieces' own 9 and 10 win over the 12 of the order line.
  expect(shipment.entries[0].price).toEqual({ price: 9, basePrice: 10 });
  // Two payments from the same wallet are one row.
  expect(paymentsOf(order).map(({ amount }) => amount)).toEqual([3.5, 5.5]);
});

test('an article in two parcels has two positions in the order', () => {
  const parcel = (id: string, ...items: object[]) => ({ id, items });
  const order = readOrder({
    orderItems: [lipstick, { ...lipstick, id: '12' }],
    orderFulfilments: [parcel('31', pieces, { ...pieces, orderItemId: '12' }), parcel('32', { ...pieces })],
  });
  const positions = order.consignments.map(({ entries }) => entries.map(({ entryNumber }) => entryNumber));
  expect(positions).toEqual([[0, 2], [1]]);
});

// The escapes are the invisible Unicode marks that isolate left-to-right text. They belong to the
// expected name, so the digits keep their order within right-to-left text.
test.each([
  ['OMANNET', '4111', 'ending in \u20661111\u2069'],
  ['MADA', '4111', 'ending in \u20661111\u2069'],
  ['COD_PAYMENT_MODE', undefined, 'Cash on delivery'],
  ['TABBYOMS', undefined, 'Tabby'],
])('a payment of type %s beside a gift card is named as shoppers know it', (type, bin, name) => {
  // '4111' becomes '411111******1111'. Cases without a `bin` send no card number at all.
  const cardNumber = bin && `${bin}11******1111`;
  // Each case sends the name 'Tabby', yet the cash payment has to be named by its type.
  const payments = [
    { type: 'GIFT_CARD', amount: '1', cardNumber: '6006490000009876' },
    { type, name: 'Tabby', amount: '8', cardNumber },
  ];
  const order = readOrder({ orderNumber: '1', orderItems: [lipstick], orderFulfilments: [], payments });
  expect(paymentsOf(order).map((payment) => payment.name)).toEqual([
    'Gift card',
    expect.stringContaining(name),
  ]);
});

// The only payment has no amount, so its row must take over the total of 9 instead of showing
// nothing or 0.
test('an order whose payments have no amounts keeps its total', () => {
  const cartPricing = { subtotal: kwd(9), total: kwd(9) };
  const order = readOrder({
    orderNumber: '1',
    orderItems: [lipstick],
    payments: [{ type: 'KNET' }],
    cartPricing,
  });
  expect(paymentsOf(order)).toMatchObject([{ name: 'KNET', amount: 9 }]);
});

// Each row has a description, changes to the pieces, changes to the parcel (its status is
// 'Shipped' unless replaced), the expected status, and what is still open as a mode and a
// quantity. An empty list means that nothing can be cancelled or returned. Without a limit both
// pieces are open; a `maximumReturnableQuantity` of 1 leaves one to return, whereas 0 doesn't keep
// two from being cancelled.
test.each([
  ['can still be cancelled', { cancellable: true, maximumReturnableQuantity: 0 }, {}, 'CE', ['cancel', 2]],
  ['can partly be sent back', { returnable: true, maximumReturnableQuantity: 1 }, {}, 'RE', ['return', 1]],
  ['was not collected', { returnable: true }, { status: 'NOT_PICKED' }, '', []],
  ['is being returned', {}, { status: 'Return requested' }, 'RI', []],
  ['was returned', { returnable: true }, { status: 'Returned' }, 'R', []],
  ['nobody fetched', { returnable: true }, { status: 'RETURN_PICKUP_FAILED' }, 'RE', ['return', 2]],
  ['was returned without the rest', { returnStatus: 'Returned' }, { status: 'Delivered' }, 'R', []],
  ['was cancelled', {}, { status: 'Cancelled' }, 'C', []],
  ['was cancelled without the rest', { status: 'CANCELLED' }, {}, 'C', []],
  [
    'was cancelled, and says so as a return',
    { returnStatus: 'CANCELLED' },
    { status: 'Processing' },
    'C',
    [],
  ],
  ['is being cancelled', { cancellable: true }, { status: 'CANCELLATION_IN_PROGRESS' }, 'CI', []],
  ['is to be cancelled', { cancellable: true }, { status: 'Cancellation requested' }, 'CI', []],
  [
    'was kept, because its return was cancelled',
    { returnable: true, returnStatus: 'CANCELLED' },
    { status: 'Delivered' },
    'RE',
    ['return', 2],
  ],
  [
    'can be returned, and says so in words, too',
    { returnable: true, returnStatus: 'RETURNABLE' },
    { status: 'Delivered' },
    'RE',
    ['return', 2],
  ],
  ['can neither be cancelled nor returned', {}, {}, '', []],
  ['can be cancelled, and returned later', { cancellable: true, returnable: true }, {}, 'CE', ['cancel', 2]],
  [
    'came from Hybris, with one piece left',
    { status: { code: 'RE' }, openQuantity: 1 },
    {},
    'RE',
    ['return', 1],
  ],
  ['came from Hybris, with none left', { status: { code: 'RE' }, openQuantity: 0 }, {}, 'RE', []],
  ['could not be sent by e-mail', {}, { status: 'ACTIVATION_FAILED' }, 'ACTIVATION_FAILED', []],
])('the status of an article that %s', (_, item, parcel, status, open) => {
  const order = orderWith(item, parcel);
  expect(shipmentsOfOrder(order)[0].entries[0].status).toBe(status);
  // Both modes are asked for, so a case also fails if the wrong one is offered. An article that
  // can be cancelled now and returned later must give `['cancel', 2]` and no return.
  const lines = (['cancel', 'return'] as const).flatMap((mode) =>
    findOpenLines(order, mode).flatMap(({ maxQuantity }) => [mode, maxQuantity]),
  );
  expect(lines).toEqual(open);
});

// Either the article's status or the order's is enough to tell that the goods are ready, and both
// wordings count.
test.each([
  [undefined, 'Ready for Collection'],
  ['Ready for Collection', ''],
  ['Ready for pickup', ''],
])('an old order that is ready for collection is not shown as a delivery (%s, %s)', (ofOrder, status) => {
  const products = [{ id: 'L', name: 'Lipstick', price: 5, status }];
  const record = readMagentoOrder('1', { method: 'card', status: ofOrder, products });
  // `orderSourceType` makes `readOrder` hand the record to `readForeignOrder` instead of reading
  // parcels and a cart.
  const [shipment] = shipmentsOfOrder(readOrder({ ...record, orderSourceType: 'magento' }));
  expect(shipment.kind).toBe('collected');
});

// The sources have an order. A refund of 8 or 7 comes before the pieces' 9, but a refund of 0
// counts as none. Without the pieces' total the line's 12 is used, and without that the 10 before
// discounts.
test.each<[object, number, object?]>([
  [{ merchandiseRefundAmount: kwd(8) }, 8],
  [{ estimatedTotalToRefund: kwd(7) }, 7],
  [{ merchandiseRefundAmount: kwd(0) }, 9],
  [{ merchandiseTotal: undefined }, 12],
  [{ merchandiseTotal: undefined }, 10, { total: undefined }],
])('an article’s price is the amount that is refunded for it, if any (%o)', (refund, price, line = {}) => {
  expect(orderWith(refund, {}, line).entries[0].price.price).toBe(price);
});

test('an article whose price the order doesn’t tell isn’t taken for a free one', () => {
  const unpriced = { unitMerchandisePrice: undefined, merchandiseSubtotal: undefined };
  const [entry] = orderWith({ ...unpriced, merchandiseTotal: undefined }, {}, { total: undefined }).entries;
  // Undefined has to survive as such, since 0 would be the price of a gift.
  expect(entry.totalPrice).toBeUndefined();
});

test('an article keeps its price when some of its pieces were cancelled and only have their refund', () => {
  const cancelled = {
    ...pieces,
    quantity: 1,
    merchandiseTotal: undefined,
    merchandiseRefundAmount: kwd(4.5),
  };
  // Two shipped pieces and one cancelled piece make up the line's three. Neither price is a share
  // of the line's 12: the shipped ones keep their 9, the cancelled one has its refund of 4.5.
  const order = readOrder({
    orderItems: [{ ...lipstick, quantity: 3 }],
    orderFulfilments: [
      { id: '31', status: 'Shipped', items: [pieces] },
      { id: '32', status: 'Cancelled', items: [cancelled] },
    ],
  });
  const entries = shipmentsOfOrder(order).flatMap((shipment) => shipment.entries);
  expect(entries.map(({ price }) => price.price)).toEqual([9, 4.5]);
});

test('a new order, which comes in the format of a cart, shows the booked day', () => {
  // Three days ahead, the booking is in the future whenever the test runs. The first ten
  // characters of the ISO text are the UTC date, as in 2030-01-31.
  const day = new Date(Date.now() + 3 * 24 * 3_600_000).toISOString().slice(0, 10);
  // Without `orderItems` the record itself is taken as the cart. Its group names the article by
  // `cartItemId`, which must equal the lipstick's id.
  const order = readOrder({
    orderNumber: '80000001',
    cartItems: [{ ...lipstick, quantity: 1, internalAttributes: { conceptDelivery: true } }],
    fulfillmentGroups: [
      {
        type: 'CONCEPT_DELIVERY',
        gdmsDeliveryDate: day,
        gdmsSlotStartTime: '09:00',
        gdmsSlotEndTime: '13:00',
        fulfillmentItems: [{ cartItemId: '11', quantity: 1 }],
      },
    ],
  });
  // The pattern leaves the day open, because it changes with the date of the run, but fixes the
  // hours of the slot.
  expect(shipmentsOfOrder(order)).toMatchObject([
    { kind: 'largeItems', message: expect.stringMatching(/^Booked for .*09:00 – 13:00/) },
  ]);
});

test('an article that is in no parcel, although others are, has no promised time', () => {
  const ordinary = { ...lipstick, internalAttributes: {}, quantity: 3 };
  const order = readOrder({
    orderItems: [ordinary, { ...ordinary, id: '12' }],
    orderFulfilments: [{ id: '31', status: 'Submitted', items: [pieces] }],
  });
  const shipments = shipmentsOfOrder(order).map(({ entries: [{ cartItemID, quantity }], title, message }) => [
    cartItemID,
    quantity,
    title,
    message,
  ]);
  // Article 11 counts the 2 pieces of its parcel although its line says 3; article 12 is in no
  // parcel and keeps the 3 of its line. Empty titles and messages mean that neither promises a
  // time.
  expect(shipments).toEqual([
    ['11', 2, '', ''],
    ['12', 3, '', ''],
  ]);
});

test('an order that was cancelled before it had parcels is shown as cancelled', () => {
  const order = readOrder({ orderNumber: '1', orderItems: [lipstick], status: 'CANCELLED' });
  // There is no parcel to take a state from, so the order's own status has to reach the shipment.
  expect(shipmentsOfOrder(order).map(({ consignment }) => consignment.state)).toEqual(['cancelled']);
});

/**
 * Can be spread into a parcel or stand in `fulfillmentGroups`, as both use the same names for
 * these facts.
 */
const group = {
  type: 'SHIP',
  address: { firstName: 'Sara', lastName: 'Al Amir', addressLine1: 'Street 4' },
  fulfillmentOption: { name: 'Standard' },
  totalFulfillmentPrice: kwd(1.25),
};
const parcel = { id: '31', status: 'Submitted' };
const shirt = { ...lipstick, internalAttributes: {}, quantity: 2, unitPrice: kwd(5), total: kwd(9) };

// The assertions stay the same wherever the facts stand. In the third row a virtual group with an
// empty address comes first and must be passed over for the real one.
test.each([
  ['all in the parcel', { orderFulfilments: [{ ...parcel, ...group, items: [pieces] }] }],
  [
    'the delivery in the group',
    {
      fulfillmentGroups: [group],
      orderFulfilments: [
        { ...parcel, items: [pieces] },
        { ...parcel, id: '32', items: [] },
      ],
    },
  ],
  [
    'only the type in the parcel, and pieces as carts name them',
    {
      fulfillmentGroups: [{ ...group, type: 'VIRTUAL', address: {} }, group],
      orderFulfilments: [{ ...parcel, type: 'SHIP', fulfillmentItems: [pieces] }],
    },
  ],
  ['no parcel yet', { fulfillmentGroups: [group] }],
  ['an empty list of parcels', { fulfillmentGroups: [group], orderFulfilments: [] }],
])('an order is read with %s', (_, facts) => {
  // 9 for the goods and 1.25 for the delivery make 10.25. The amount is an object here and a text
  // in `orderWith`; both forms must be read.
  const payments = [{ type: 'CREDIT_CARD', amount: kwd(10.25) }];
  const cartPricing = { subtotal: kwd(9) };
  const order = readOrder({ orderNumber: '1', orderItems: [shirt], payments, cartPricing, ...facts });
  const [{ kind, entries }] = shipmentsOfOrder(order);
  expect([kind, entries[0].price.price, entries[0].quantity]).toEqual(['ordinary', 9, 2]);
  expect(order.deliveryAddress).toMatchObject({ firstName: 'Sara Al Amir', addressLine1: 'Street 4' });
  // One row is expected even when two parcels share the group, so the delivery isn't charged per
  // parcel.
  expect(order.costRows.filter(({ isDelivery }) => isDelivery).map(({ amount }) => amount)).toEqual([1.25]);
  expect(paymentsOf(order)).toMatchObject([{ amount: 10.25 }]);
});

/**
 * 9 - 0.5 + 1.25 = 9.75. The adjustment is positive here but lowers the cost, so its row is
 * expected as -0.5.
 */
const totals = {
  subtotal: kwd(9),
  adjustmentsTotal: kwd(0.5),
  fulfillmentTotal: kwd(1.25),
  total: kwd(9.75),
};

// The cash fee has no field of its own: 10.75 is 1 more than the parts add up to, and that 1
// becomes a row. In the last case a payment of 7.75 and points worth 2 cover the 9.75 together.
test.each([
  ['in the order', totals, 'CREDIT_CARD', [9, -0.5, 1.25]],
  ['in a record, as carts have them', { cartPricing: totals }, 'CREDIT_CARD', [9, -0.5, 1.25]],
  ['with the cash fee only in the sum', { ...totals, total: kwd(10.75) }, 'COD', [9, 1, -0.5, 1.25]],
  [
    'and points that no payment names',
    {
      ...totals,
      payments: [{ type: 'CREDIT_CARD', amount: kwd(7.75) }],
      loyaltyRedeemedPointsAmount: kwd(2),
    },
    '',
    [9, -0.5, 1.25],
  ],
])('the cost of an order is explained by its totals %s', (_, facts, type, rows) => {
  const payments = [{ type, amount: kwd(rows.reduce((sum, amount) => sum + amount, 0)) }];
  const orderFulfilments = [{ ...parcel, type: 'SHIP', items: [pieces] }];
  // `facts` comes last, so a case may replace the payments that were computed from its rows.
  const order = readOrder({ orderNumber: '1', orderItems: [shirt], payments, orderFulfilments, ...facts });
  expect(order.costRows.map(({ amount }) => amount)).toEqual(rows);
  expect(isCostExplained(order)).toBe(true);
});
