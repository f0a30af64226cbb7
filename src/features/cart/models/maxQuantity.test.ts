import { expect, test } from 'vitest';
import { maxQuantity } from './maxQuantity';

test.each<[stock: number, limit: number | undefined, most: number]>([
  [12, 5, 5],
  [3, 5, 3],
  [12, 0, 12],
  [12, undefined, 12],
  [Infinity, undefined, 20],
  [Infinity, 30, 30],
])('with a stock of %s and a limit of %s, a shopper can buy %s', (stock, limit, most) => {
  expect(maxQuantity(stock, limit)).toBe(most);
});
