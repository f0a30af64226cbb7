import { westernDigits } from '@/utils/digits';

export const BOXES = ['one', 'two', 'three', 'four', 'five'] as const;
export type CodeValues = Record<(typeof BOXES)[number], string>;

/** Length of most codes. */
export const DIGITS = BOXES.length;

export const NO_CODE: CodeValues = { one: '', two: '', three: '', four: '', five: '' };
export const codeOf = (values: CodeValues): string => BOXES.map((name) => values[name]).join('');

const fill = (values: CodeValues, from: number, digits: string): CodeValues => {
  const filled = { ...values };
  [...digits].forEach((digit, index) => {
    const name = BOXES[from + index];
    if (name) filled[name] = digit;
  });
  return filled;
};

/**
 * Content of the boxes after an input, and the next box. A whole code, pasted or filled in by the phone, starts at
 * the first box wherever it arrives.
 */
export function enterCode(
  values: CodeValues,
  at: number,
  text: string,
  length: number = DIGITS,
): [values: CodeValues, next: number] {
  const oldDigit = values[BOXES[at]];
  let digits = westernDigits(text).replace(/\D/g, '');
  if (digits === '') return [{ ...values, [BOXES[at]]: '' }, at];
  // The box's old digit may still be beside the new ones.
  if (oldDigit && digits.length > 1 && digits.length !== length) digits = digits.replace(oldDigit, '');
  const from = digits.length >= length ? 0 : at;
  return [fill(values, from, digits.slice(0, length - from)), Math.min(from + digits.length, length - 1)];
}
