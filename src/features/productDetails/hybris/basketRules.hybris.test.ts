import { expect, test } from 'vitest';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { runAs } from '@/testing/runAs';
import { shownReturnability } from './basketRules';

const own = {};
const other = { type: 'DROPSHIP' };

test.each([
  { vendor: own, returnable: true, isShown: false, says: true },
  { vendor: own, returnable: false, isShown: false, says: false },
  { vendor: other, returnable: true, isShown: false, says: undefined },
  { vendor: other, returnable: true, isShown: true, says: true },
  { vendor: other, returnable: false, isShown: false, says: false },
])(
  'vendor type $vendor.type, returnable $returnable, experiment $isShown: the page says $says',
  ({ isShown, says, ...product }) => {
    runAs();
    expect(shownReturnability(ObjectMapper.deserialize(ProductDetail, product), isShown)).toBe(says);
  },
);
