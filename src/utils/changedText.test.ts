/*
 * Checks the text helpers that stand in modules of their own, with one table of finished results.
 */
import { expect, it } from 'vitest';
import { toTitleCase } from './capitals';
import { decodeAddress } from './decodeAddress';
import { maskEmailAddress } from './maskEmailAddress';
import { removeHtmlTags } from './removeHtmlTags';

// "100% wool" is no valid encoded text and must come back as it is. A name of one letter is masked
// completely, since its first letter would reveal it.
it.each([
  [toTitleCase('MACHINE wash  only'), 'Machine Wash  Only'],
  [toTitleCase("men's t-shirts"), "Men's T-shirts"],
  [removeHtmlTags('<p class="a">2 < 3 <br/>and <b>5 > 4</b></p>'), '2 < 3 and 5 > 4'],
  [decodeAddress('100%25 wool'), '100% wool'],
  [decodeAddress('100% wool'), '100% wool'],
  [maskEmailAddress('mona@example.com'), 'm***@example.com'],
  [maskEmailAddress('m@example.com'), '***@example.com'],
])('changes text %$ to %j', (written, expected) => {
  expect(written).toBe(expected);
});
