/*
 * Checks that only the leading letters go; later hyphens stay.
 */
import { expect, test } from 'vitest';
import { stockId } from './stockId';

test.each([
  ['ZQ-12-34', '12-34'],
  ['123456', '123456'],
])('the stock service knows %s as %s', (code, id) => {
  expect(stockId(code)).toBe(id);
});
