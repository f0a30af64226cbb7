/*
 * Checks which voucher `findMatchingVoucher` picks for the categories of a product.
 */
import { expect, it } from 'vitest';
import { findMatchingVoucher } from './findMatchingVoucher';

// Each row gives voucher codes, category codes and the expected code. `men` loses in the first
// row: it occurs within `women-shoes`, but not at its beginning.
it.each([
  ['the voucher with the longest matching beginning', ['wo', 'wome', 'men'], ['women-shoes'], 'wome'],
  [
    'the voucher for exactly one of its categories, even if another code is longer',
    ['women', 'women-shoes'],
    ['women', 'women-shoes-heels'],
    'women',
  ],
  ['no voucher without a category', ['', 'men'], [''], undefined],
  ['no voucher for another department', ['men'], ['women'], undefined],
])('a product gets %s', (_, vouchers, categories, expected) => {
  const voucher = findMatchingVoucher(
    vouchers.map((catCode) => ({ catCode })),
    categories.map((code) => ({ code })),
  );
  expect(voucher?.catCode).toBe(expected);
});
