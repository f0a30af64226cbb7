import { expect, test } from 'vitest';
import { codesOf } from './railProducts';

test('rows that editors left empty are no products', () => {
  const codes = ['1', '', null as unknown as string, '2'];
  expect(codesOf({ productCodes: codes, products: [] })).toEqual(['1', '2']);
  expect(codesOf({ productCodes: [], products: codes })).toEqual(['1', '2']);
});
