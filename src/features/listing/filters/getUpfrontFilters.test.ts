import { expect, test } from 'vitest';
import { shouldShowOvantitag } from '../tiles/shouldShowOvantitag';
import { getUpfrontFilters } from './getUpfrontFilters';

test('facets in the header are sorted by priority, each once, or as Bloomreach has sorted them', () => {
  const entries = [
    ['size', 9],
    ['color', 3],
    ['brand', 1],
    ['color', 4],
  ].map(([name, upfrontPriority]) => ({
    name: String(name),
    title: {},
    upfrontPriority: Number(upfrontPriority),
  }));
  const namesOf = (isBloomreach: boolean) => getUpfrontFilters(entries, isBloomreach).map(({ name }) => name);
  expect(namesOf(false)).toEqual(['brand', 'color']);
  expect(namesOf(true)).toEqual(['size', 'color', 'brand']);
});

const codes = (...list: string[]) => list.map((code) => ({ code }));

test.each([
  ['if it has one of the sizes', codes('s1', 's2'), codes('c1'), [{ refId: 'p', lineId: 's2' }], true],
  ["not if it has another product's size", codes('s1'), [], [{ refId: 'q', lineId: 's1' }], false],
  ['if it has the colour, without sizes', [], codes('c1'), [{ refId: 'p', lineId: 'c1' }], true],
  ['if it has the product itself, without a choice', [], [], [{ refId: '', lineId: 'p' }], true],
  ['not if the stock is unknown', codes('s1'), [], undefined, false],
])('whether a store can send a product: %s', (_, size, siblings, lines, expected) => {
  expect(shouldShowOvantitag({ productCode: 'p', size, siblings }, lines)).toBe(expected);
});
