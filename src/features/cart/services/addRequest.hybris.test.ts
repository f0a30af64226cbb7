/*
 * Checks the texts of refused adds: each row adds one article, catches the refusal and compares
 * what `describeAddError` makes of it.
 */
import { beforeEach, expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { addToExistingOrNewCart, describeAddError } from './addRequest';

beforeEach(phone.begin);

// Both rows pass a threshold of 10, but only the first text names it.
test.each([
  ['a product above its limit', special.standard, 11, 'You can buy up to 10 of this product'],
  ['a service without its product', special.carePlan, 1, 'You cannot add more of this service.'],
])('the refusal of %s tells the reason', async (_, product, quantity, reason) => {
  const article = { code: phone.skuOf(product), quantity, threshold: 10 };
  const error = await addToExistingOrNewCart(article).catch((refusal: unknown) => refusal);
  expect(describeAddError(error, article)).toBe(reason);
});
