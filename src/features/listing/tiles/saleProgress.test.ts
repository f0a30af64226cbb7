/*
 * Checks which percentage of a flash sale's stock is reported as left, and when none is.
 */
import { expect, test } from 'vitest';
import { saleProgress } from './saleProgress';

const now = Date.now();
/**
 * Began a second ago and ends in a minute, so the sale is still running while the tests do.
 */
const running = { showTimer: 'true', timerStartTime: now - 1000, timerEndTime: now + 60_000 };
const productWith = (initialQty?: number, remainingQty?: number) => ({
  flashSaleData: { initialQty, remainingQty },
});

// One of 3 left gives 33, a whole number.
test.each([
  ['a third', productWith(3, 1), running, 33],
  ['the rest of a sale that has ended', productWith(3, 1), { ...running, timerEndTime: now - 1 }, undefined],
  ['without a sale', productWith(3, 1), undefined, undefined],
  ['hardly anything sold', productWith(100, 95), running, undefined],
  ['nothing sold', productWith(20, 20), running, undefined],
  ['no quantities', productWith(), running, undefined],
])('what is left in a sale: %s', (_, product, timer, left) => {
  expect(saleProgress(product, timer)?.percentageLeft).toBe(left);
});
