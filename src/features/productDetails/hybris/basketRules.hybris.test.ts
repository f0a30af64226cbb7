import { expect, test } from 'vitest';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { runAs } from '@/testing/runAs';
import { returnFact } from './basketRules';

const own = {};
const other = { type: 'DROPSHIP' };

test.each([
  { vendor: own, returnable: true, isTold: false, says: true },
  { vendor: own, returnable: false, isTold: false, says: false },
  { vendor: other, returnable: true, isTold: false, says: undefined },
  { vendor: other, returnable: true, isTold: true, says: true },
  { vendor: other, returnable: false, isTold: false, says: false },
])('$vendor.type returnable $returnable, experiment $isTold: $says', ({ isTold, says, ...product }) => {
  runAs();
  expect(returnFact(ObjectMapper.deserialize(ProductDetail, product), isTold)).toBe(says);
});
