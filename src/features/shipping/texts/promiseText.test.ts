/*
 * Checks the wording of delivery estimates and of the time left to order, with I18nService started
 * before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { orderWithinText } from './orderWithinText';
import { estimateText } from './promiseText';

beforeEach(() => I18nService.init());

test.each([
  ['Wed, 6 May', 'Wed, 6 May'],
  ['delivery.nextday', 'Delivery tomorrow'],
  ['delivery.twoday', 'Delivery within 2 days'],
  ['prefix.standard3-5', 'within 3-5 business days'],
  ['', ''],
])('an estimate of "%s" reads "%s"', (estimate, words) => {
  expect(estimateText(estimate)).toBe(words);
});

// 135 minutes split into 2 hours and 15 minutes; 120 leave no minutes over, so that part is
// dropped.
test.each([
  [135, 'if you order within 2 h 15 min'],
  [120, 'if you order within 2 h'],
  [15, 'if you order within 15 min'],
  [0, ''],
])('with %d minutes left to order, the promise says "%s"', (left, words) => {
  expect(orderWithinText(left)).toBe(words);
});
