import { expect, test } from 'vitest';
import { readModel, writeModel } from './model';
import { Price } from './Price';

test.each([
  ['AED 1,250.00', 'AED 1,250'],
  ['AED 99.50', 'AED 99.50'],
  ['KWD 1.000', 'KWD 1'],
  ['KWD 1.005', 'KWD 1.005'],
  ['KWD 10.001', 'KWD 10.001'],
  ['15.00', '15'],
  ['', ''],
  [undefined, '0'],
])('the price text %s is shown as %s', (formattedValue, text) => {
  const price = readModel(Price, { formattedValue });
  expect(price.formattedValue).toBe(text);
  // Serialising keeps the back end's own text.
  expect(writeModel(price).formattedValue).toBe(formattedValue ?? '0');
});
