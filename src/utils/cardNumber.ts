import { westernDigits } from './digits';
import { hasCheckDigit } from './hasCheckDigit';

export type CardNetwork = 'visa' | 'mastercard' | 'amex' | 'rupay' | 'mada';

const BIN_LENGTH = 6;
const AMEX = { digits: 15, cvv: 4 };
const OTHERS = { digits: 16, cvv: 3 };

/** First digits of each network's cards. */
const BEGINNINGS: [network: CardNetwork, beginning: RegExp][] = [
  ['visa', /^4/],
  ['mastercard', /^(?:5|2[2-7])/],
  ['amex', /^3[47]/],
  ['rupay', /^(?:6|8[12])/],
];

const digitsOf = (text = ''): string => westernDigits(text).replace(/\D/g, '');
/** Keeps the signs of a masked number, so that its last digits aren't taken for its first. */
const joinGroups = (number = ''): string => westernDigits(number).replace(/[\s-]/g, '');
const isAmex = (number?: string): boolean => /^3[47]/.test(joinGroups(number));
const formOf = (number: string) => (isAmex(number) ? AMEX : OTHERS);

/** The first six digits, which name a card's issuer. Masked numbers still have them; shorter ones return nothing. */
const binOf = (number?: string): string => /^\d{6}/.exec(joinGroups(number))?.[0] ?? '';

/** Reads card numbers in any form: in groups, in Arabic digits, or masked. */
export const cardNumber = {
  BIN_LENGTH,
  digitsOf,
  binOf,
  isAmex,
  /** Saudi debit cards (mada) are only recognised by a list of their BINs. */
  networkOf(number = '', madaBins: readonly string[] = []): CardNetwork | undefined {
    if (madaBins.includes(binOf(number))) return 'mada';
    return BEGINNINGS.find(([, beginning]) => beginning.test(joinGroups(number)))?.[0];
  },
  cvvLengthOf: (number = ''): number => formOf(number).cvv,
  isComplete: (number = ''): boolean => digitsOf(number).length === formOf(number).digits,
  isValid: (number = ''): boolean => cardNumber.isComplete(number) && hasCheckDigit(digitsOf(number)),
  /** "411111******1111" */
  maskMiddle(number = ''): string {
    const digits = digitsOf(number);
    return `${digits.slice(0, BIN_LENGTH)}******${digits.slice(-4)}`;
  },
  /** A card is good until the end of its month. The year may have two digits or four. */
  isExpired(year: string | number, month: string | number, now = new Date()): boolean {
    const [wholeYear, ofYear] = [Number(year) % 100, Number(month)];
    if (!year || !ofYear) return false;
    return now.getTime() >= new Date(2000 + wholeYear, ofYear, 1).getTime();
  },
};
