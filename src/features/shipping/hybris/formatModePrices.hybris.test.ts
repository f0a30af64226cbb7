import { expect, test } from 'vitest';
import { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { readModel } from '@/models/model';
import { formatModePrices } from './formatModePrices';

const wardrobe = { quantity: 1, product: { code: '1', conceptDelivery: true } };
const mug = { quantity: 1, product: { code: '2' } };

test.each([
  ['large items', [wardrobe], false],
  ['large items that an offer joins', [{ entries: [wardrobe, wardrobe] }], false],
  ['a parcel that an offer joins to a large item', [{ entries: [wardrobe, mug] }], true],
])('the price of parcels is told for %s', (_, entries, isTold) => {
  const details = readModel(ShippingDetails, { cart: { entries, freeShippingAmount: 150 } });
  expect(formatModePrices(details).home !== undefined).toBe(isTold);
});
