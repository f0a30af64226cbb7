import { expect, test } from 'vitest';
import { getCvvLength } from './cardRules';

test.each([
  ['amex', '3782********005', 4],
  ['amex', '**** **** **** 0005', 4],
  ['AMEX', '**** **** **** 0005', 4],
  ['visa', '**** **** **** 1111', 3],
  ['visa', '**** **** **** 3711', 3],
])('a saved %s card with the number %s has a security code of %i digits', (network, number, length) => {
  expect(getCvvLength({ network, number } as never)).toBe(length);
});
