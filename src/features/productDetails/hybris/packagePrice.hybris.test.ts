/*
 * Checks the price and former price that `packagePrice` works out from the parts.
 */
import { expect, it } from 'vitest';
import { packagePrice } from './packagePrice';

// A part is quantity, price, former price; then come `sumsUp`, the own price and both results. In
// the second row 2 × 12.5 + 1 × 5 = 30, as a part without reduction counts at its price.
it.each([
  [
    'costs the sum of its parts',
    [
      [2, 10, 0],
      [1, 5, 0],
    ],
    true,
    99,
    25,
    0,
  ],
  [
    'saves what its parts save',
    [
      [2, 10, 12.5],
      [1, 5, 0],
    ],
    true,
    99,
    25,
    30,
  ],
  ['keeps fractions', [[3, 0.1, 0.35]], true, 0, 0.3, 1.05],
  [
    'has a price of its own',
    [
      [1, 10.75, 0],
      [1, 20, 0],
    ],
    false,
    25.5,
    25.5,
    30.75,
  ],
  ['costs the sum of its parts if it has no price of its own', [[2, 10, 0]], false, 0, 20, 0],
  ['saves nothing when it costs more', [[1, 10, 0]], false, 12, 12, 0],
] as const)('a package %s', (_, parts, sumsUp, ownPrice, price, wasPrice) => {
  const list = parts.map(([quantity, now, was]) => ({ quantity, price: now, wasPrice: was }));
  expect(packagePrice(list, { sumsUp, ownPrice })).toEqual({ price, wasPrice });
});
