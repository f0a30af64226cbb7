/*
 * Checks validity, network, BIN, masking and expiry of card numbers, typed in groups, in Arabic
 * digits or already masked.
 */
import { expect, test } from 'vitest';
import { cardNumber } from './cardNumber';

// "3782 8224 6310 0050" has 16 digits where Amex needs 15. The masked number begins with a star,
// so its last digits 4111 do not make it a Visa card.
test.each([
  ['4111 1111 1111 1111', true, 'visa'],
  ['٤١١١ ١١١١ ١١١١ ١١١١', true, 'visa'],
  ['4111 1111 1111 1112', false, 'visa'],
  ['5555-5555-5555-4444', true, 'mastercard'],
  ['3782 822463 10005', true, 'amex'],
  ['3782 8224 6310 0050', false, 'amex'],
  ['0000 0000 0000 0000', false, undefined],
  ['4111 1111 1111 111', false, 'visa'],
  ['**** **** **** 4111', false, undefined],
  ['', false, undefined],
])('the card number "%s" is valid: %s, network: %s', (number, isValid, network) => {
  expect([cardNumber.isValid(number), cardNumber.networkOf(number)]).toEqual([isValid, network]);
});

// "4406" is too short to have a BIN, so the list cannot match and its first digit decides.
test('cards with a listed BIN are mada debit cards, not Visa cards', () => {
  const bins = ['440647'];
  expect(
    ['4406 4700 0000 0000', '4111 1111 1111 1111', '4406'].map((number) =>
      cardNumber.networkOf(number, bins),
    ),
  ).toEqual(['mada', 'visa', 'visa']);
});

test('a masked number keeps its BIN, and a short number has none', () => {
  expect(cardNumber.maskMiddle('4111 1111 1111 1234')).toBe('411111******1234');
  expect(['411111******1234', '4111 11', '4111 1'].map(cardNumber.binOf)).toEqual(['411111', '411111', '']);
});

// Months in Date count from 0, so new Date(2028, 2, 1) is 1 March, the first moment at which a
// card for 02/28 has expired. A missing year or month never counts as expired.
test.each([
  ['28', '2', new Date(2028, 1, 29), false],
  ['2028', '02', new Date(2028, 2, 1), true],
  ['2029', '01', new Date(2028, 11, 31), false],
  ['', '', new Date(2028, 0, 1), false],
  ['', '2', new Date(2028, 2, 1), false],
])('a card with the expiry date %s/%s is valid until the end of the month', (year, month, now, isExpired) => {
  expect(cardNumber.isExpired(year, month, now)).toBe(isExpired);
});
