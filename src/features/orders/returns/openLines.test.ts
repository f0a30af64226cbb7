/*
 * Checks which lines findOpenLines offers for cancelling or returning, and with how many pieces,
 * from orders that readOrder builds out of raw JSON. Status codes and parcel states decide
 * together in the first test. The later ones cover goods that are hard to identify: lines without
 * a number, articles that occur twice, and deleted products. Such a line has to be left out rather
 * than matched with the wrong goods.
 */
import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { productsOf } from '../reviews/useReviewSheet';
import { readOrder } from '../services/readOrder';
import { findOpenLines, type ReturnMode } from './openLines';

// Each row gives the mode, the line's status, the states of its two parcels and the pieces
// expected. The first parcel holds 2 pieces and the second 1, so Shipped with Delivered leaves 1
// to return, and Processing with Shipped leaves 2 to cancel. HANDED_OVER is not a known word, so
// the status counts for all 3.
test.each<[ReturnMode, string, string[], number | undefined]>([
  ['return', 'RE', ['Shipped', 'Delivered'], 1],
  ['return', 'RE', ['Cancelled', 'Delivered'], 1],
  ['return', 'RE', ['Returned', 'Delivered'], 1],
  ['cancel', 'CE', ['Processing', 'Shipped'], 2],
  // The back end may know more than its words for the parcels say.
  ['return', 'RE', ['Shipped', 'HANDED_OVER'], 3],
  ['return', 'CE', ['Shipped', 'Delivered'], undefined],
])(
  'to %s a line with the status %s, whose parcels are %j, its pieces are counted: %s',
  (mode, code, states, count) => {
    const line = { entryNumber: 0, product: { code: 'shirt' }, quantity: 3, status: { code } };
    const consignments = states.map((progressStatus, at) => ({
      code: `${at}`,
      progressStatus,
      entries: [{ quantity: 2 - at, orderEntry: line }],
    }));
    const order = readOrder({ orderSourceType: 'hybris', entries: [line], consignments });
    expect(findOpenLines(order, mode)[0]?.maxQuantity).toBe(count);
    // The parts of an offer share the status of its line.
    const parts = [1, 2].map((entryNumber) => ({
      entryNumber,
      product: { code: `${entryNumber}` },
      quantity: 1,
    }));
    const offer = { status: { code }, entries: parts };
    // Puts one part of the offer into each parcel, with the same states as before.
    const split = parts.map((part, at) => ({
      ...consignments[at],
      entries: [{ quantity: 1, orderEntry: part }],
    }));
    const bundle = readOrder({ orderSourceType: 'hybris', entries: [offer], consignments: split });
    // A bundle is open only as a whole. Except in the row with 3 pieces, at least one part lies in
    // a parcel that rules it out, or the status does.
    expect(findOpenLines(bundle, mode)).toHaveLength(count === 3 ? 1 : 0);
  },
);

test('goods that no request can name are neither cancelled nor taken for others', () => {
  // The shirt lacks the number that a request would need, in the form of either back end, while
  // the vase has number 0, which must not pass for a missing one.
  const lines = [{ product: { code: 'shirt' } }, { entryNumber: 0, product: { code: 'vase' } }];
  const items = [{ orderItemId: 'shirt' }, { id: '0', orderItemId: 'vase' }];
  const order = readOrder(
    isHybris
      ? { entries: lines.map((line) => ({ ...line, quantity: 1, status: { code: 'CE' } })) }
      : {
          orderItems: ['shirt', 'vase'].map((id) => ({ id, name: id })),
          orderFulfilments: [
            { id: '1', items: items.map((item) => ({ ...item, quantity: 1, cancellable: true })) },
          ],
        },
  );
  const open = findOpenLines(order, 'cancel').map(({ entry }) => entry.cartItemID || entry.productCode);
  expect(open).toEqual(['vase']);
});

test('of two lines with the same article, the delivered one is returned, even if parcels don’t name its number', () => {
  const product = { code: 'shirt' };
  const createParcel = (progressStatus: string, code: string) => ({
    progressStatus,
    entries: [{ quantity: 1, orderEntry: { product, status: { code } } }],
  });
  const order = readOrder({
    orderSourceType: 'hybris',
    entries: [3, 5].map((entryNumber) => ({ entryNumber, product, quantity: 1 })),
    consignments: [createParcel('Cancelled', 'C'), createParcel('Delivered', 'RE')],
  });
  expect(findOpenLines(order, 'return').map(({ key, maxQuantity }) => [key, maxQuantity])).toEqual([
    ['5', 1],
  ]);
});

test.skipIf(isHybris)('without ids, nobody can tell to which article the pieces of a parcel belong', () => {
  // The pieces may be cancelled and have ids of their own, but nothing links them to the shirt or
  // the vase. Both articles stay visible in the order, and neither is open.
  const pieces = ['1', '2'].map((id) => ({ id, quantity: 1, cancellable: true }));
  const orderItems = [{ name: 'Shirt' }, { name: 'Vase' }];
  const order = readOrder({ orderItems, orderFulfilments: [{ id: '1', items: pieces }] });
  expect(order.entries).toHaveLength(2);
  expect(findOpenLines(order, 'cancel')).toEqual([]);
});

test('an article that the shop has deleted can’t be reviewed or returned', () => {
  // With status RE and a delivered parcel this line would be open; the missing product alone keeps
  // it out of both lists.
  const line = { entryNumber: 0, product: null, quantity: 1, status: { code: 'RE' } };
  const consignments = [{ progressStatus: 'Delivered', entries: [{ quantity: 1, orderEntry: line }] }];
  const order = readOrder({ orderSourceType: 'hybris', entries: [line], consignments });
  expect([productsOf(order.entries), findOpenLines(order, 'return')]).toEqual([[], []]);
});
