import { expect, test } from 'vitest';
import { cashbackState, readCashback } from './readCashback';

test.each([
  ['LOYALTY_BLOCKED_CASHBACK_SUCCESS', 'credited'],
  ['LOYALTY_UNLINKED_CASHBACK_FAILURE', 'failed'],
  ['LOYALTY_CREATION_PROGRESS_CASHBACK_PENDING', 'pending'],
  ['LOYALTY_LINKED_CASHBACK_FAILED', undefined],
  ['', undefined],
])('the cashback status "%s" means: %s', (code, state) => {
  expect(cashbackState(code)).toBe(state);
});

test.each([
  [
    { cashbackAmount: 12.5, statusCode: 'A' },
    { amount: 12.5, statusCode: 'A' },
  ],
  [
    { cashbackAmount: { amount: 1.25 }, statusCode: 'A' },
    { amount: 1.25, statusCode: 'A' },
  ],
  [{ cashbackAmount: 0, statusCode: 'A' }, undefined],
  [{ cashbackAmount: null }, undefined],
  [undefined, undefined],
])('the cashback %j is read', (json, cashback) => {
  expect(readCashback(json)).toEqual(cashback);
});
