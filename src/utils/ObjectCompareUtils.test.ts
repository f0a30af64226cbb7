/*
 * Feeds pairs of values to isDeepEqual. { a: undefined } and { b: 1 } have equally many keys and
 * both read undefined at "a", so only the own-key check rejects them.
 */
import { expect, it } from 'vitest';
import { isDeepEqual } from './ObjectCompareUtils';

it.each([
  [undefined, undefined, false],
  [null, {}, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: undefined }, { b: 1 }, false],
  [[1, 2], [1, 2], true],
  [{ a: 1 }, { a: '1' }, false],
  [{ a: { b: [{ c: null }] } }, { a: { b: [{ c: null }] } }, true],
  [{ a: { b: [{ c: null }] } }, { a: { b: [{ c: 0 }] } }, false],
  [1, 2, false],
])('compares %j with %j: %j', (one, other, isEqual) => {
  expect(isDeepEqual(one, other)).toBe(isEqual);
});
