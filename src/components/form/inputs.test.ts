/*
 * Checks the pure functions behind the inputs with tables of examples: rewriting typed text,
 * placing the caret, rating passwords, moving a slider's thumb and matching days to months.
 * Nothing is rendered, so each row is just input and expected result.
 */
import { expect, it } from 'vitest';
import { theme } from '@/theme/theme';
import { DisallowedInputCharacters } from './DisallowedInputCharacters';
import { FormUtils } from './FormUtils';
import { type WritingRules, writeInput } from './inputKinds';
import { caretIn } from './keepCaret';
import { getColor, getLabelText, getPasswordStrength } from './passwordStrength';
import { moveThumb, type Range } from './range';

// The limit applies to the finished text: 19 characters are 16 digits and three spaces. The last
// row has a pattern without the global flag, and both letters must still go.
it.each<[WritingRules, string, string]>([
  [{ inputType: 'grouped-number', maxLength: 19 }, '4111-1111 1111 1111', '4111 1111 1111 1111'],
  [{ inputType: 'grouped-number' }, '378282246310005', '3782 822463 10005'],
  [{ inputType: 'grouped-number' }, '3782822463', '3782 822463'],
  [{ inputType: 'number', maxLength: 5 }, '١٢٣ 45 6', '12345'],
  [{ inputType: 'email' }, ' mona@example.com ', 'mona@example.com'],
  [
    { disallowedCharacters: DisallowedInputCharacters.fullName },
    "Zoë O'Neil-منى 2 <b>😀",
    "Zoë O'Neil-منى  b",
  ],
  [{ disallowedCharacters: DisallowedInputCharacters.addressRegex }, 'فيلا ٣، 12/B <x>;😀', 'فيلا ٣، 12/B x'],
  [{ disallowedCharacters: /x/ }, 'axbxc', 'abc'],
])('with the rules %j the text %j becomes %j', (rules, typed, written) => {
  expect(writeInput(typed, rules)).toBe(written);
});

// The bar marks the caret. In the second row, Backspace removes a space that the grouping puts
// back at once. Three digits must follow the caret, which gives position 10, and stepping over the
// space gives 9, so the next Backspace deletes a digit.
it.each([
  ['4111 1111| 222', '9', '4111 1111 9|222'],
  ['4111 1111 |222', 'Backspace', '4111 1111| 222'],
  ['4111| 1111', '2', '4111 2|111 1'],
  ['411|1', 'x', '411|1'],
])('in %j the caret keeps its place after the key %s', (before, key, after) => {
  const [start, end] = before.split('|');
  // Rebuilds what a browser reports after the key: the raw text up to the new caret, not yet
  // grouped.
  const beforeCaret = key === 'Backspace' ? start.slice(0, -1) : start + key;
  const written = writeInput(beforeCaret + end, { inputType: 'grouped-number' });
  const caret = caretIn(written, beforeCaret + end, beforeCaret.length);
  expect(`${written.slice(0, caret)}|${written.slice(caret)}`).toBe(after);
});

// Rows sit on both sides of the limits at 6, 8 and 10 characters. The first has a digit and both
// cases but only five characters, so it still gets 0.
it.each([
  ['aB3$5', 0, 'common:notEligible'],
  ['abcdefg', 1, 'common:veryWeak'],
  ['abcdef7', 2, 'common:weak'],
  ['abcdefgh', 2, 'common:weak'],
  ['abcdEFGH', 3, 'common:medium'],
  ['abcdefg8', 3, 'common:medium'],
  ['abcdEF78', 4, 'common:good'],
  ['abcdEF7890', 5, 'common:strong'],
])('the password %s has the strength %d', (password, strength, label) => {
  expect(getPasswordStrength(password)).toBe(strength);
  expect(getLabelText(strength)).toBe(label);
  expect(getColor(strength)).toBe(strength > 2 ? theme.colors.emerald : theme.colors.casablanca);
});

// Thumb 0 is the lower one and 1 the upper one. The limits are 9 and 1250: a thumb may rest on 9
// although that isn't a round price.
it.each<[string, Range, 0 | 1, number, Range]>([
  ['moves to a round price', [9, 1250], 0, 111, [120, 1250]],
  ['stops at the lower end', [100, 800], 0, -50, [9, 800]],
  ['stops at the upper end', [100, 800], 1, 5000, [100, 1250]],
  ['stops at the upper thumb', [100, 800], 0, 900, [800, 800]],
  ['stops at the lower thumb', [100, 800], 1, 20, [100, 100]],
])('a thumb of the price slider %s', (_, range, thumb, to, expected) => {
  expect(moveThumb(range, thumb, to, [9, 1250])).toEqual(expected);
});

it('accepts only days that the chosen month has', () => {
  const fits = (dateOfBirthDay: string, month: string) =>
    FormUtils.validateDateForMonth(month, { values: { dateOfBirthDay } });
  // No year is passed, so 29 February has to be accepted. A day that isn't filled in yet is no
  // error here.
  expect([fits('31', '04'), fits('30', '04'), fits('29', '02'), fits('', '02')]).toEqual([
    false,
    true,
    true,
    true,
  ]);
});
