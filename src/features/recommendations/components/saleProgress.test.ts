/*
 * Checks the percentage that saleProgress gives, and the cases in which it gives nothing.
 */
import { expect, test } from 'vitest';
import { saleProgress } from './saleProgress';

const now = Date.now();
/**
 * Started a second ago and ends in a minute, so the sale stays live while the tests run.
 */
const running = { showTimer: true, timerStartTime: now - 1000, timerEndTime: now + 60_000 };
const productWith = (initialQty?: number, remainingQty?: number) => ({
  flashSaleData: { initialQty, remainingQty },
});

// With 1 of 3 left, 33.3 is cut to 33. With 95 of 100 left, 5 percent are sold, which is below the
// configured threshold.
test.each([
  ['a third of the pieces', productWith(3, 1), running, 33],
  ['nothing after the end of the sale', productWith(3, 1), { ...running, timerEndTime: now - 1 }, undefined],
  ['nothing without a sale', productWith(3, 1), undefined, undefined],
  ['nothing while hardly any are sold', productWith(100, 95), running, undefined],
  ['nothing while none are sold', productWith(20, 20), running, undefined],
  ['nothing without quantities', productWith(), running, undefined],
])('what a sale’s tile shows as left: %s', (_, product, timer, percentageLeft) => {
  expect(saleProgress(product, timer)?.percentageLeft).toBe(percentageLeft);
});
