import type { TextInputProps } from 'react-native';
import { westernDigits } from '@/utils/digits';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

export type InputKind = 'default' | 'email' | 'password' | 'phone' | 'number' | 'grouped-number';

interface Limits {
  maxLength?: number;
  /** The dialling code before a phone field. */
  inputPrefixText?: string;
}

interface Kind {
  /** Keyboard, and the phone's suggestions for filling in. */
  settings: TextInputProps;
  /** Converts text that was typed, pasted or filled in. */
  write?: (text: string, limits: Limits) => string;
  /** Reads from left to right in Arabic too. */
  isLtr?: boolean;
}

const plain: TextInputProps = { autoCapitalize: 'none', autoCorrect: false, spellCheck: false };

const digitsOf = (text: string): string => westernDigits(text).replace(/\D/g, '');

/** Autofill inserts the full number, with the dialling code or a zero, but the field takes the national one. */
function writePhone(text: string, { maxLength, inputPrefixText = '' }: Limits): string {
  const digits = digitsOf(text);
  if (!maxLength || digits.length <= maxLength) return digits;
  return PhoneNumberUtils.removeIsdCodeFrom(digits.replace(/^00/, ''), inputPrefixText);
}

/** Groups the digits as on a card: by four, or 4-6-5 for numbers that begin with 34 and 37. */
function writeGrouped(text: string): string {
  const digits = digitsOf(text);
  const isFourSixFive = /^3[47]/.test(digits) && digits.length <= 15;
  const groups = isFourSixFive
    ? /^(\d{1,4})(\d{1,6})?(\d{1,5})?$/.exec(digits)?.slice(1)
    : digits.match(/\d{1,4}/g);
  return groups?.filter(Boolean).join(' ') ?? '';
}

export const inputKinds: Record<InputKind, Kind> = {
  default: { settings: {} },
  email: {
    settings: { ...plain, keyboardType: 'email-address', autoComplete: 'email' },
    write: (text) => text.replace(/\s/g, ''),
    isLtr: true,
  },
  password: { settings: { ...plain, autoComplete: 'current-password' }, isLtr: true },
  phone: { settings: { keyboardType: 'phone-pad', autoComplete: 'tel' }, write: writePhone, isLtr: true },
  number: { settings: { keyboardType: 'number-pad' }, write: digitsOf, isLtr: true },
  'grouped-number': { settings: { keyboardType: 'number-pad' }, write: writeGrouped, isLtr: true },
};

export interface WritingRules extends Limits {
  inputType?: InputKind;
  /** Characters that the field drops. */
  disallowedCharacters?: RegExp;
  /** A special format, such as the slash in an expiry date. */
  format?: (text: string) => string;
}

/** Value of a field after this text was entered. */
export function writeInput(text: string, rules: WritingRules): string {
  const { inputType = 'default', disallowedCharacters: refused, format, maxLength } = rules;
  const allowedText = refused
    ? text.replace(new RegExp(refused, `${refused.flags.replace('g', '')}g`), '')
    : text;
  const written = format
    ? format(allowedText)
    : (inputKinds[inputType].write?.(allowedText, rules) ?? allowedText);
  return written.slice(0, maxLength);
}
