import { expect, test } from 'vitest';
import { ObjectMapper } from './ObjectMapper';
import { Price } from './Price';

test.each([
  ['AED 1,250.00', 'AED 1,250', 'AED'],
  ['AED 99.50', 'AED 99.50', 'AED'],
  ['KWD 1.000', 'KWD 1', 'KWD'],
  ['KWD 1.005', 'KWD 1.005', 'KWD'],
  ['KWD 10.001', 'KWD 10.001', 'KWD'],
  ['15.00', '15', '15'],
  ['', '', ''],
  [undefined, '0', '0'],
])('the price text %s is shown as %s', (formattedValue, text, symbol) => {
  const price = ObjectMapper.deserialize(Price, { formattedValue });
  expect([price.formattedValue, price.currencySymbol]).toEqual([text, symbol]);
  // Serialising keeps the back end's own text.
  expect(ObjectMapper.serialize(price).formattedValue).toBe(formattedValue ?? '0');
});

test('an amount is written in its own currency', () => {
  expect(new Price('KWD', '', '', 1250.125).formattedNumberValue).toBe('KWD 1,250.125');
  expect(new Price('AED', '', '', 1250.5).formattedNumberValue).toBe('AED 1,250.50');
});

test('a price built from four values has no was-price', () => {
  const price = new Price('AED', '', '', 10);
  expect([price.formattedValue, price.currencySymbol, price.wasPrice, price.employeePrice]).toEqual([
    '',
    '',
    undefined,
    0,
  ]);
});
