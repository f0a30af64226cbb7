/*
 * Checks how bundles, which are order lines made of several parts, are cancelled, returned, priced
 * and found in parcels at the Hybris back end. The first two tests send real requests for an order
 * held by the test server. The others give hand-made JSON to readOrder and look at what
 * findOpenLines and its neighbours derive from it. The rule throughout is that a bundle is one
 * line for the shopper, while requests and parcels count its parts.
 */
import { expect, test } from 'vitest';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { AuthService } from '@/features/session/services/AuthService';
import { cancelPieces } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { heldOrder } from '@/testing/returns';
import { shoppers } from '@/testing/shoppers';
import { groupByOffer } from '../models/groupByOffer';
import type { Order } from '../models/Order';
import { shipmentsOfOrder } from '../models/shipmentsOfOrder';
import { readOrder } from '../services/readOrder';
import { OrderActions } from '../state/OrderActions';
import { OrderSelector } from '../state/OrderSelector';
import { findOpenLines, piecesLeftByLine } from './openLines';
import { orderRequests } from './orderRequests';
import { returnSelection } from './returnSelection';
import { findSentPieces, showSentPieces } from './sentPieces';

const { email, password } = shoppers.layla;
const vase = { product: { code: 'vase' } };

/**
 * Resolves with the opened order from the store once the action calls back, so the tests see the
 * same model as the screens.
 */
const read = (orderId: string) =>
  new Promise<Order>((resolve) =>
    phone.store.dispatch(
      OrderActions.getOrderDetails({
        orderId,
        callback: () => resolve(OrderSelector.openedOrder(phone.store.getState())!),
      }),
    ),
  );

test('a bundle is cancelled as a whole, and can be returned only when all of it was delivered', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Cancels the first open bundle of the order and nothing else. The order must have one: without
  // it, line is undefined and reading its key throws.
  const send = async (orderId: string) => {
    const order = await read(orderId);
    const [line] = findOpenLines(order, 'cancel').filter(({ entry }) => entry.hasEntries);
    const selection = returnSelection.change(returnSelection.selectAll([line]), line.key, {
      reason: 'CHANGED_MIND',
    });
    return orderRequests.send({
      order,
      isReturn: false,
      lines: returnSelection.listChosen(selection, [line]),
    });
  };
  // The standard article is entry 0 and the bundle's parts are entries 1 and 2. Cancelling the
  // bundle therefore has to name one piece of both parts and leave entry 0 open.
  const serverOrder = heldOrder(email, { standard: 1, crossSelling: 1, crossSellingWhite: 1 });
  expect((await send(serverOrder.number))?.done).toHaveLength(1);
  expect(serverOrder.cancelled()).toEqual([
    [1, 1],
    [2, 1],
  ]);
  expect(
    findOpenLines(await read(serverOrder.number), 'cancel').map(({ entry }) => entry.entryNumber),
  ).toEqual([0]);

  // The same bundle is checked on both sides of its delivery: not returnable before, one
  // returnable line after.
  const other = heldOrder(email, { crossSelling: 1, crossSellingWhite: 1 });
  expect(findOpenLines(await read(other.number), 'return')).toEqual([]);
  other.move('delivered');
  expect(findOpenLines(await read(other.number), 'return')).toHaveLength(1);
});

test('what is left of a bundle can be returned after the shop has cancelled a part that had sold out, and a store has taken a piece back', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Three pieces of entry 0 and one of entry 1. The shop cancels the only piece of entry 1, and
  // askReturn takes back one of entry 0, which leaves 3 - 1 = 2 pieces to return.
  const serverOrder = heldOrder(email, { crossSelling: 3, crossSellingWhite: 1 });
  cancelPieces(serverOrder.number, [{ entry: 1, quantity: 1 }]);
  serverOrder.move('delivered');
  serverOrder.askReturn();
  const order = await read(serverOrder.number);
  const lines = findOpenLines(order, 'return');
  // The part that has no pieces left must vanish from the bundle, or the request would name goods
  // that the shopper never got.
  expect(lines.map(({ entry }) => entry.entries.map(({ entryNumber }) => entryNumber))).toEqual([[0]]);
  const selection = returnSelection.changeAll(returnSelection.selectAll(lines), { reason: 'DAMAGED' });
  const chosenLines = returnSelection.listChosen(selection, lines);
  await orderRequests.send({ order, isReturn: true, lines: chosenLines });
  // Index 0 is the return made by askReturn, so the one sent here comes second.
  expect(serverOrder.returns()[1].items).toMatchObject([{ entry: 0, quantity: 2 }]);
});

test('before anything is packed, the status of each line tells whether it can be cancelled', () => {
  const line = (entryNumber: number, code: string) => ({
    ...vase,
    entryNumber,
    quantity: 2,
    status: { code },
  });
  // There are no parcels, so only the status can decide: of C, CE and RE, just the line with CE is
  // open, with both of its pieces.
  const order = readOrder({ entries: [line(0, 'C'), line(1, 'CE'), line(2, 'RE')] });
  const findOpen = (shownOrder: Order) =>
    findOpenLines(shownOrder, 'cancel').map(({ entry, maxQuantity }) => [entry.entryNumber, maxQuantity]);
  expect(findOpen(order)).toEqual([[1, 2]]);
  const [openLine] = findOpenLines(order, 'cancel');
  // One of the two pieces is marked as sent. Laid over the same old order, this leaves 2 - 1 = 1,
  // so a late answer from the back end doesn't offer the piece again.
  const sentPieces = findSentPieces(order, 'cancel', [{ ...openLine, quantity: 1, reason: '', note: '' }]);
  expect(findOpen(showSentPieces(order, sentPieces))).toEqual([[1, 1]]);
});

test('a bundle may have one status for all of its parts', () => {
  const parts = [0, 1].map((entryNumber) => ({ ...vase, entryNumber, quantity: 1 }));
  // Neither the parts nor a parcel carry a status here; it has to come from the surrounding entry,
  // which has no entry number itself.
  const order = readOrder({ entries: [{ status: { code: 'CE' }, entries: parts }] });
  expect(findOpenLines(order, 'cancel').map(({ entry }) => entry.entries)).toMatchObject([parts]);
});

test.each([
  ['the sum of its parts', {}, 20],
  ['its own price', { totalPrice: { value: 15.01 } }, 15.01],
])('a bundle has its offer and its store for all of its parts, and costs %s', (_, price, total) => {
  // Only the first part is marked with the promotion, yet both must end up in one group. Their
  // prices add up to 10 + 10 = 20 unless the bundle brings its own, such as 15.01.
  const parts = [0, 1].map((entryNumber) => ({
    entryNumber,
    quantity: 1,
    totalPrice: { value: 10 },
    promotionApplied: entryNumber === 0,
  }));
  const productPromoMsg = 'Any 2 for 20';
  const deliveryPointOfService = { displayName: 'City Mall' };
  const bundle = { productPromoMsg, deliveryPointOfService, entries: parts, ...price };
  const order = readOrder({ entries: [bundle] });
  expect(groupByOffer(flattenEntries(order.entries))).toMatchObject([{ offer: productPromoMsg, total }]);
  expect(order.pickUpPlace?.name).toBe('City Mall');
});

test('a line in two parcels can be cancelled with the pieces of both, a bundle only as one', () => {
  const item = (entryNumber: number, quantity: number) => ({
    quantity,
    orderEntry: { entryNumber, status: { code: 'CE' } },
  });
  const bundle = { entries: [1, 2].map((entryNumber) => ({ ...vase, entryNumber, quantity: 2 })) };
  const order = readOrder({
    entries: [{ ...vase, entryNumber: 0, quantity: 3 }, bundle],
    consignments: [
      { code: '1', entries: [item(0, 1), item(1, 2)] },
      { code: '2', entries: [item(0, 2), item(2, 2)] },
    ],
  });
  const lines = findOpenLines(order, 'cancel');
  expect(lines.map(({ key, maxQuantity }) => [key, maxQuantity])).toEqual([
    ['0', 3],
    ['bundle1', 1],
  ]);
  // One cancelled piece leaves one parcel, not both.
  const sentPieces = findSentPieces(order, 'cancel', [{ ...lines[0], quantity: 1, reason: '', note: '' }]);
  // The parcels held 1 and 2 pieces; with one cancelled, 3 - 1 = 2 are left.
  expect(findOpenLines(showSentPieces(order, sentPieces), 'cancel')[0].maxQuantity).toBe(2);
});

test('a bundle can be cancelled if its parcel names it as one line, with the number of its first part', () => {
  const parts = [0, 1].map((entryNumber) => ({ ...vase, entryNumber, quantity: 1 }));
  // The bundle has the same number as its first part. Read as that part alone, the parcel would
  // seem to lack the second one, so the shipment must list both, with one piece each.
  const bundle = { entryNumber: 0, quantity: 1, status: { code: 'CE' }, entries: parts };
  const parcel = { code: '1', entries: [{ quantity: 1, orderEntry: bundle }] };
  const order = readOrder({ entries: [bundle], consignments: [parcel] });
  expect(shipmentsOfOrder(order).map(({ entries }) => entries.map(({ quantity }) => quantity))).toEqual([
    [1, 1],
  ]);
  expect(findOpenLines(order, 'cancel').map(({ key }) => key)).toEqual(['bundle0']);
});

test('an open line has its open pieces left, a cancelled one none, and a sent one all', () => {
  const item = (entryNumber: number, code: string, openQuantity: number) => ({
    quantity: 3,
    openQuantity,
    orderEntry: { entryNumber, status: { code } },
  });
  const entries = [0, 1, 2].map((entryNumber) => ({ entryNumber, quantity: 3 }));
  // All three lines had 3 pieces. The one with CE keeps its openQuantity of 1 and the one with C
  // has 0. The last has neither status, so its openQuantity of 0 must not be read as nothing left:
  // it keeps all 3.
  const parcel = { code: '1', entries: [item(0, 'CE', 1), item(1, 'C', 0), item(2, '', 0)] };
  const order = readOrder({ entries, consignments: [parcel] });
  expect([...piecesLeftByLine(order).values()]).toEqual([1, 0, 3]);
});
