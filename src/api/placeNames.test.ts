/*
 * Shows that spaces and case don't matter when names are compared, and that a likeness of 70 is
 * just enough while 60 is not.
 */
import { expect, test } from 'vitest';
import { findRegion, type LocationDetails } from './placeNames';

test.each([
  ['Abu  dhabi', 'AbuDhabi', true],
  // Seven of ten pairs are the same.
  ['abcdefghxyz', 'abcdefghijk', true],
  ['abcdefgwxyz', 'abcdefghijk', false],
])('"%s" is the region named "%s": %s', (label, emirate, isFound) => {
  const details = { emirate, emirateShortName: '' } as LocationDetails;
  expect(Boolean(findRegion([{ label, value: 'x' }], details))).toBe(isFound);
});
