import { expect, test } from 'vitest';
import { VariantAttribute } from '@/utils/constants/catalogue';
import { getFilteredSize } from './getFilteredSize';

test.each([
  ['one size in two systems', ['size.en M', 'sizeNumeric.en 38'], { [VariantAttribute.Size]: ['M', '38'] }],
  ['two sizes', ['size.en M', 'size.en L', 'sizeNumeric.en 38'], {}],
  ['no size', ['color.en Blue'], {}],
])('products of a listing filtered by %s open with the right choice', (_, filters, options) => {
  const active = filters.map((filter) => filter.split(' ')).map(([key, value]) => ({ key, value }));
  expect(getFilteredSize(active)).toEqual(options);
});
