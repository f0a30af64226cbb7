import { expect, it } from 'vitest';
import { exchange, isOnTop, stepBack } from './productStack';

it.each([
  ['back to the product before it', [['a', 'b', 'c']], 'c', [['a', 'b']], 'b'],
  ['off the first product', [['a']], 'a', [], undefined],
  ['over a list that another tab began later', [['a', 'b'], ['x']], 'b', [['a'], ['x']], 'a'],
  ['off a product that a link opened', [['a']], 'z', [['a']], undefined],
  ['with skus', [[{ skuId: '1' }, { skuId: '2' }]], '2', [[{ skuId: '1' }]], { skuId: '1' }],
])('%s', (_, stacks, left, rest, previous) => {
  const before = structuredClone(stacks);
  expect(stepBack(stacks, left)).toEqual({ stacks: rest, previous });
  expect(stacks).toEqual(before);
});

it('leads back over another size to where its first size was opened', () => {
  expect(exchange([['x'], ['a', 'b']], 'b', 'b2')).toEqual([['x'], ['a', 'b2']]);
  expect(exchange([['a']], 'z', 'z2')).toEqual([['a']]);
});

it('finds the newest list to be of another product', () => {
  expect([isOnTop([['a']], 'a'), isOnTop([['a'], ['x']], 'a'), isOnTop([[]], ''), isOnTop([], 'a')]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
