import { expect, it } from 'vitest';
import { isHybris } from '@/root';
import { compareTwoStrings } from './textSimilarity';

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
