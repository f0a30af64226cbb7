import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { runAs } from '@/testing/runAs';
import { shownReturnability } from './basketRules';

const shopVendor = {};
const otherVendor = { type: 'DROPSHIP' };

test.each([
  { vendor: shopVendor, returnable: true, isShown: false, says: true },
  { vendor: shopVendor, returnable: false, isShown: false, says: false },
  { vendor: otherVendor, returnable: true, isShown: false, says: undefined },
  { vendor: otherVendor, returnable: true, isShown: true, says: true },
  { vendor: otherVendor, returnable: false, isShown: false, says: false },
])(
  'vendor type $vendor.type, returnable $returnable, experiment $isShown: the page says $says',
  ({ isShown, says, ...product }) => {
    runAs();
    expect(shownReturnability(readModel(ProductDetail, product), isShown)).toBe(says);
  },
);
