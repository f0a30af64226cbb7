/*
 * Checks how delivery lines are matched to a product: by size, else by colour, else by its own
 * code.
 */
import { expect, test } from 'vitest';
import { hasFastDelivery } from './fetchFastDelivery';

const codes = (...list: string[]) =>
  list.map((code) => ({ code, size: '', isInstock: true, color: '', thumbnail: '' }));

// In the second case the size fits but the line belongs to product "q", so both codes have to
// match.
test.each([
  ['if it has one of the sizes', codes('s1', 's2'), codes('c1'), [{ refId: 'p', lineId: 's2' }], true],
  ["not if it has another product's size", codes('s1'), [], [{ refId: 'q', lineId: 's1' }], false],
  ['if it has the colour, without sizes', [], codes('c1'), [{ refId: 'p', lineId: 'c1' }], true],
  ['if it has the product itself, without a choice', [], [], [{ refId: '', lineId: 'p' }], true],
  ['not if the stock is unknown', codes('s1'), [], [], false],
])('whether a store can send a product: %s', (_, size, siblings, lines, expected) => {
  expect(hasFastDelivery({ productCode: 'p', size, siblings }, lines)).toBe(expected);
});
