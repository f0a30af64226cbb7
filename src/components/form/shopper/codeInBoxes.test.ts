import { expect, test } from 'vitest';
import { BOXES, codeOf, enterCode, type NO_CODE } from './codeInBoxes';

const holding = (code: string) =>
  Object.fromEntries(BOXES.map((name, index) => [name, (code[index] ?? '').trim()])) as typeof NO_CODE;

test.each<[what: string, before: string, at: number, text: string, after: string, next: number]>([
  ['a digit moves to the next box', '', 0, '7', '7', 1],
  ['the last digit stays in its box', '1234', 4, '5', '12345', 4],
  ['a digit typed after the old one replaces it', '12', 1, '23', '13', 2],
  ['a digit typed before the old one replaces it', '12', 1, '32', '13', 2],
  ['the same digit again', '12', 1, '22', '12', 2],
  ['a pasted code', '', 0, '90817', '90817', 4],
  ['a code pasted into a later box', '12', 2, '90817', '90817', 4],
  ['a code pasted after a digit', '1', 0, '190817', '90817', 4],
  ['a pasted message with a code', '', 0, 'Your verification code is 90817', '90817', 4],
  ['a pasted code in Arabic digits', '', 0, '٩٠٨١٧', '90817', 4],
  ['a pasted part of a code', '1', 1, '234', '1234', 4],
  ['a deleted digit', '123', 1, '', '1 3', 1],
  ['a letter', '1', 1, 'x', '1', 1],
])('%s: %j, in box %i %j gives %j', (_, before, at, text, after, next) => {
  const [values, nextBox] = enterCode(holding(before), at, text);
  expect(values).toEqual(holding(after));
  expect(nextBox).toBe(next);
});

test('only five digits make a code', () => {
  expect(codeOf(holding('1 345'))).toHaveLength(4);
});
