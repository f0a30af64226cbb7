/*
 * Checks the pure functions behind the product history: stepping back, replacing a product and
 * asking for the newest one.
 */
import { expect, it } from 'vitest';
import { isOnTop, replaceInStacks, stepBack } from './productStack';

// Each row holds the lists, the product left, the lists afterwards and the product to show. A list
// that becomes empty is dropped.
it.each([
  ['to the previous product', [['a', 'b', 'c']], 'c', [['a', 'b']], 'b'],
  ['from the first product', [['a']], 'a', [], undefined],
  ['past a list that another tab began later', [['a', 'b'], ['x']], 'b', [['a'], ['x']], 'a'],
  ['from a product that a link opened', [['a']], 'z', [['a']], undefined],
])('goes back %s', (_, stacks, left, rest, previous) => {
  // The copy proves that stepBack leaves its input unchanged.
  const before = structuredClone(stacks);
  expect(stepBack(stacks, left)).toEqual({ stacks: rest, previous });
  expect(stacks).toEqual(before);
});

it('replaces a product by its other size, so that going back skips the first one', () => {
  expect(replaceInStacks([['x'], ['a', 'b']], 'b', 'b2')).toEqual([['x'], ['a', 'b2']]);
  expect(replaceInStacks([['a']], 'z', 'z2')).toEqual([['a']]);
});

// An empty product never counts, even against an empty list.
it('tells whether a product is the last one in the newest list', () => {
  expect([isOnTop([['a']], 'a'), isOnTop([['a'], ['x']], 'a'), isOnTop([[]], ''), isOnTop([], 'a')]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
