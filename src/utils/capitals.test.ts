/*
 * Checks that toTitleCase lowers capitals inside words and leaves spaces and apostrophes alone.
 */
import { expect, it } from 'vitest';
import { toTitleCase } from './capitals';

it.each([
  ['MACHINE wash  only', 'Machine Wash  Only'],
  ["men's t-shirts", "Men's T-shirts"],
])('every word of %j gets a capital', (text, title) => {
  expect(toTitleCase(text)).toBe(title);
});
