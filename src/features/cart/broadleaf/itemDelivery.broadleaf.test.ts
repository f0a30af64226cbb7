import { expect, test } from 'vitest';
import { canBeCollected } from './itemDelivery';

const vase = { attributes: {} };
const wardrobe = { attributes: { eligibleForPickup: false } };
const fromVendor = { internalAttributes: { vendorType: 'DROPSHIP' } };
const sofa = { internalAttributes: { inventoryType: 'CONCEPT_DELIVERY' } };
const onlyHere = { attributes: { eligibleForPickup: true, eligibleForStandard: false } };
const cashFee = { internalAttributes: { ITEM_TYPE: 'EXTRA_FEE' } };

test.each([
  ['goods can be collected, whatever the cash fee', [vase, cashFee], true],
  ['goods that are only delivered cannot be collected', [vase, wardrobe], false],
  ['a vendor’s goods cannot be collected', [{ ...vase, ...fromVendor }], false],
  ['furniture cannot be collected', [vase, { ...vase, ...sofa }], false],
  ['furniture that is not delivered can be collected', [{ ...onlyHere, ...sofa }], true],
  ['a fee alone cannot be collected', [cashFee], false],
  ['flags may be texts', [{ attributes: { eligibleForPickup: 'true', eligibleForStandard: 'false' } }], true],
  ['"false" is no permission', [{ attributes: { eligibleForPickup: 'false' } }], false],
])('%s', (_, lines, isCollected) => {
  expect(canBeCollected(lines)).toBe(isCollected);
});
