import { expect, test } from 'vitest';
import { canBeCollected } from './waysOfGoods';

const vase = { attributes: { eligibleForPickup: true } };
const wardrobe = { attributes: { eligibleForPickup: false } };
const own = { internalAttributes: { vendorType: 'DROPSHIP' } };
const sofa = { internalAttributes: { inventoryType: 'CONCEPT_DELIVERY' } };
const onlyHere = { attributes: { eligibleForPickup: true, eligibleForStandard: false } };
const cashFee = { internalAttributes: { ITEM_TYPE: 'EXTRA_FEE' } };

test.each([
  ['goods and their fee for cash', [vase, cashFee], true],
  ['goods that are only brought', [vase, wardrobe], false],
  ['a vendor’s goods', [{ ...vase, ...own }], false],
  ['furniture', [vase, { ...vase, ...sofa }], false],
  ['furniture that nobody brings', [{ ...onlyHere, ...sofa }], true],
  ['nothing but a fee', [cashFee], false],
])('whether %s can be collected', (_, lines, isCollected) => {
  expect(canBeCollected(lines)).toBe(isCollected);
});
