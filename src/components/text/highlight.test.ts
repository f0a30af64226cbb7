import { expect, test } from 'vitest';
import { highlight } from './highlight';

test.each([
  ['another letter case', 'Red shirt', ['SHIRT'], 'Red [shirt]'],
  ['overlapping words', 'sunscreen', ['suns', 'screen'], '[sunscreen]'],
  ['every place of a word', 'a b a', ['a'], '[a] b [a]'],
  ['special characters as they are written', 'T-shirt (M)', ['(M)', '.'], 'T-shirt [(M)]'],
  ['nothing without words', 'shirt', ['', ' '], 'shirt'],
  ['Arabic', 'قميص قطني', ['قطني'], 'قميص [قطني]'],
])('finds %s', (_, text, words, marked) => {
  const chunks = highlight(text, words);
  expect(chunks.map((chunk) => (chunk.isMatch ? `[${chunk.text}]` : chunk.text)).join('')).toBe(marked);
});
