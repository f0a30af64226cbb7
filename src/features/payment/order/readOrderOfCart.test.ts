import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { readOrderState } from './readOrderOfCart';

test.each([
  ['CREATED', {}, 'ordered'],
  ['PAYMENT_CAPTURED', {}, 'ordered'],
  ['PAYMENT_NOT_CAPTURED', {}, 'awaitsPayment'],
  ['CREATED', { isVerifyingPayemnt: true }, 'awaitsPayment'],
  ['CANCELLING', {}, 'open'],
  ['PAYMENT_REFUSED', {}, 'open'],
  ['REFUND_INITIATED', {}, 'open'],
  ['CLOSED', { progressStatus: 'Cancelled' }, 'open'],
  ['COMPLETED', {}, 'ordered'],
])('an order with the status %s and %o is %s', (status, facts, state) => {
  expect(readOrderState({ status, ...facts })).toBe(state);
});

test.each([
  [['CANCELLED', 'CANCELLING'], 'open'],
  [['CANCELLED', 'PROCESSING'], 'ordered'],
  [['CANCELLED', 'SHIPPED'], 'ordered'],
  [[], 'ordered'],
])('an order without a status, whose parcels are %o, is %s', (statuses, state) => {
  const parcels = statuses.map((status) => ({ status }));
  expect(readOrderState({ [isHybris ? 'consignments' : 'orderFulfilments']: parcels })).toBe(state);
});
