/*
 * Checks that an encoded percent sign and a lone one give the same text.
 */
import { expect, it } from 'vitest';
import { decodeAddress } from './decodeAddress';

it.each(['100%25 wool', '100% wool'])('%j is read as "100% wool"', (address) => {
  expect(decodeAddress(address)).toBe('100% wool');
});
