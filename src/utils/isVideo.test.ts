/*
 * Checks that films are told by folder or by extension in either case, while the query and a mere
 * "mp4" in the name don't count.
 */
import { expect, test } from 'vitest';
import { isVideo } from './isVideo';

test.each([
  ['https://media.test/v/shop/dress/hd', true],
  ['https://media.test/dress.MP4?w=600', true],
  ['https://media.test/dress.mov', true],
  ['https://media.test/vase.jpg?from=dress.mp4', false],
  ['https://media.test/mp4-player', false],
])('%s is a film: %s', (address, expected) => {
  expect(isVideo(address)).toBe(expected);
});
