/*
 * Rates a password by its length, digits and mix of cases, and turns the rating into a label and a
 * colour.
 */
import type { TextKey } from '@/i18n/TextKey';
import { theme } from '@/theme/theme';

/**
 * The index is the strength, so the order must match the numbers that getPasswordStrength returns.
 */
const LABELS: TextKey[] = [
  'common:notEligible',
  'common:veryWeak',
  'common:weak',
  'common:medium',
  'common:good',
  'common:strong',
];

/** Returns 0 (too short) to 5. */
export function getPasswordStrength(password: string): number {
  const { length } = password;
  const hasDigit = /\d/.test(password);
  const hasBothCases = /[a-z]/.test(password) && /[A-Z]/.test(password);

  if (length < 6) return 0;
  if (length >= 8 && hasDigit && hasBothCases) return length >= 10 ? 5 : 4;
  // Here one of the two is enough: 'abcdefg8' gets 3, 'abcdefgh' 2.
  const isMixed = hasDigit || hasBothCases;
  if (length >= 8) return isMixed ? 3 : 2;
  return isMixed ? 2 : 1;
}

export const getLabelText = (strength: number): TextKey => LABELS[strength];

export const getColor = (strength: number): string =>
  strength > 2 ? theme.colors.emerald : theme.colors.casablanca;
