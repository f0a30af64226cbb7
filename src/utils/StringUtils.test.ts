/*
 * Checks the text helpers and the similarity score of two texts. Some expected scores depend on
 * the root in which the tests run.
 */
import { expect, it } from 'vitest';
import { isHybris } from '@/root';
import { StringUtils as Text } from './StringUtils';
import { compareTwoStrings } from './textSimilarity';

// The scores fit twice the shared letter pairs divided by all pairs. "Night" and "Nacht" share
// only "ht" of four pairs each: 2 × 1 / 8 = 0.25. Case and spaces do not count.
it.each([
  ['Night', 'Nacht', 0.25],
  ['A B', 'ab', 1],
  ['a', 'ab', 0],
  ['aaaa', 'aa', 0.5],
  ['', '', isHybris ? 0 : 1],
  [undefined, undefined, isHybris ? 0 : 1],
  [undefined, 'ab', 0],
])('gives %j and %j the similarity %d', (first, second, likeness) => {
  expect(compareTwoStrings(first, second)).toBe(likeness);
});

// The helpers run while this table is built, before the tests themselves. In "2 < 3" the sign is
// followed by a space, so it is not taken for a tag.
it.each([
  [Text.toTitleCase('MACHINE wash  only'), 'Machine Wash  Only'],
  [Text.toTitleCase("men's t-shirts"), "Men's T-shirts"],
  [Text.removeHtmlTags('<p class="a">2 < 3 <br/>and <b>5 > 4</b></p>'), '2 < 3 and 5 > 4'],
  [Text.safeDecodeURIComponent('100%25 wool'), '100% wool'],
  [Text.safeDecodeURIComponent('100% wool'), '100% wool'],
  [Text.maskEmailAddress('mona@example.com'), 'm***@example.com'],
  [Text.maskEmailAddress('m@example.com'), '***@example.com'],
])('changes text %$ to %j', (written, expected) => {
  expect(written).toBe(expected);
});

// The pattern is tied to the start of the text, so an https address further along does not make a
// "javascript:" text pass.
it.each([
  ['https://media.zento.test/a.png?w=2', true],
  ['http://localhost:5173/svc/page', true],
  ['https://', false],
  ['www.zento.test', false],
  ['https://zento.test/a b', false],
  ['javascript:alert(1)//https://zento.test', false],
])('tells whether %j is a web address: %j', (text, isUrl) => {
  expect(Text.isValidUrl(text)).toBe(isUrl);
});

it('makes a new UUID each time', () => {
  const made = Array.from({ length: 100 }, Text.generateUUID);
  expect(new Set(made).size).toBe(100);
  for (const id of made)
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});
