import { expect, test } from 'vitest';
import { shouldShowOvantitag } from '../tiles/storeFulfilment';
import { getUpfrontFilters } from './getUpfrontFilters';

test('facets lifted into the header come by their priority, each once, unless the engine has put them in order', () => {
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
  ['by a size', codes('s1', 's2'), codes('c1'), [{ refId: 'p', lineId: 's2' }], true],
  ["not by another product's size", codes('s1'), [], [{ refId: 'q', lineId: 's1' }], false],
  ['by a colour where there are no sizes', [], codes('c1'), [{ refId: 'p', lineId: 'c1' }], true],
  ['by its own code where there is no choice', [], [], [{ refId: '', lineId: 'p' }], true],
  ['not without an answer', codes('s1'), [], undefined, false],
])('a store can send a product: %s', (_, size, siblings, lines, expected) => {
  expect(shouldShowOvantitag({ productCode: 'p', size, siblings }, lines)).toBe(expected);
});
