import { expect, test } from 'vitest';
import { code, factsOf, flag, number } from './factTable';

test('a fact is reported in whichever type its service writes it', () => {
  const readFacts = factsOf({ productCode: code, subtotal: number, isMember: flag });
  const record: object = { productCode: 74750630, subtotal: '1,299.50', isMember: 'true' };
  expect(readFacts(record)).toEqual({ productCode: '74750630', subtotal: 1299.5, isMember: true });
});
