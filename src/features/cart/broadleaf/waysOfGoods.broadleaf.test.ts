import { expect, test } from 'vitest';
import { canBeCollected } from './waysOfGoods';

const vase = { attributes: { eligibleForPickup: true } };
const wardrobe = { attributes: { eligibleForPickup: false } };
const cashFee = { internalAttributes: { ITEM_TYPE: 'EXTRA_FEE' } };

test.each([
  ['goods and their fee for cash', [vase, cashFee], true],
  ['goods that are only brought', [vase, wardrobe], false],
  ['nothing but a fee', [cashFee], false],
])('whether %s can be collected', (_, lines, isCollected) => {
  expect(canBeCollected(lines)).toBe(isCollected);
});
