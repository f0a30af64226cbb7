import { expect, it } from 'vitest';
import { versionCompare } from './versionCompare';

it.each([
  ['4.9.2', '4.10.0', -1],
  ['4.10', '4.10.0', 0],
  ['5.0.0', '4.99.99', 1],
])('orders version %s against %s', (first, second, order) => {
  expect(Math.sign(versionCompare(first, second))).toBe(order);
});
