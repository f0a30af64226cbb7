/*
 * Checks which voucher `matchedVoucher` picks for the categories of a product.
 */
import { expect, it } from 'vitest';
import { matchedVoucher } from './matchedVoucher';

// Each row gives voucher codes, category codes and the expected code. `wome` beats `wo` because it
// is longer.
it.each([
  ['the longest beginning', ['wo', 'wome', 'men'], ['women-shoes'], 'wome'],
  [
    'the very category before a longer beginning',
    ['women', 'women-shoes'],
    ['women', 'women-shoes-heels'],
    'women',
  ],
  ['none without a category', ['', 'men'], [''], undefined],
  ['none for another department', ['men'], ['women'], undefined],
])('a product gets %s', (_, vouchers, categories, expected) => {
  const found = matchedVoucher(
    vouchers.map((catCode) => ({ catCode })),
    categories.map((code) => ({ code })),
  );
  expect(found?.catCode).toBe(expected);
});
