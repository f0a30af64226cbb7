/*
 * Checks that a longer name keeps its first letter and a single letter is hidden.
 */
import { expect, it } from 'vitest';
import { maskEmailAddress } from './maskEmailAddress';

it.each([
  ['mona@example.com', 'm***@example.com'],
  ['m@example.com', '***@example.com'],
])('%j shows as %j', (address, masked) => {
  expect(maskEmailAddress(address)).toBe(masked);
});
