import { expect, test } from 'vitest';
import { highlight } from './highlight';

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '');

test.each([
  ['another letter case', { text: 'Red shirt', words: ['SHIRT'] }, 'Red [shirt]'],
  ['overlapping words', { text: 'sunscreen', words: ['suns', 'screen'] }, '[sunscreen]'],
  ['every place of a word', { text: 'a b a', words: ['a'] }, '[a] b [a]'],
  ['signs as they are written', { text: 'T-shirt (M)', words: ['(M)', '.'] }, 'T-shirt [(M)]'],
  ['patterns', { text: 'size 42', words: ['\\d+'], isPlain: false }, 'size [42]'],
  ['no broken pattern', { text: 'size 42', words: ['('], isPlain: false }, 'size 42'],
  ['letters without their accents', { text: 'Crème', words: ['creme'], sanitize: plain }, '[Crème]'],
  ['nothing for no words', { text: 'shirt', words: ['', ' '] }, 'shirt'],
  ['Arabic', { text: 'قميص قطني', words: ['قطني'] }, 'قميص [قطني]'],
])('finds %s', (_, search, marked) => {
  const chunks = highlight(search);
  expect(chunks.map(({ text, isMatch }) => (isMatch ? `[${text}]` : text)).join('')).toBe(marked);
});
