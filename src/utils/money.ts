import { COUNTRY_FACTS } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import { westernDigits } from './digits';

type PlainAmount = number | string | null | undefined;
/** Amounts come as numbers, as price texts ("AED 1,250.00", "١٬٢٥٠٫٥ د.إ"), and as records with either. */
export type Amount = PlainAmount | { amount?: PlainAmount; value?: PlainAmount };

/** Decimal places of a currency (ISO code); of the shop's own currency when none is given. */
export function currencyDecimals(currency?: string): number {
  if (!currency) return COUNTRY_FACTS[LocaleService.current().country].decimals;
  return Object.values(COUNTRY_FACTS).find((facts) => facts.currency === currency)?.decimals ?? 2;
}

const DIRECTION_MARKS = /[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
/** A minus sign with at most a currency between it and the number: "- AED 20", but not "pre-paid 20". */
const MINUS_BEFORE = /[-−]\s*$|(?:^|\s)[-−]\s*\S+\s*$/;

/** The number in a price text; undefined without one ("Free"), which differs from 0. */
export function readAmount(value: Amount): number | undefined {
  if (typeof value === 'object' && value) return readAmount(value.amount ?? value.value);
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  const text = westernDigits((value ?? '').replace(DIRECTION_MARKS, ''));
  const match = /\d+(?:,\d+)*(?:\.\d+)?/.exec(text);
  if (!match) return undefined;
  const amount = Number(match[0].replaceAll(',', ''));
  return amount !== 0 && MINUS_BEFORE.test(text.slice(0, match.index)) ? -amount : amount;
}

/** To the currency's smallest coin, halves away from zero. */
export function roundAmount(amount: number, decimals: number = currencyDecimals()): number {
  const scale = 10 ** decimals;
  // 1.005 is stored as slightly less. The factor corrects such halves.
  return (Math.sign(amount) * Math.round(Math.abs(amount) * scale * (1 + 2 * Number.EPSILON))) / scale;
}

export const sumAmounts = (amounts: readonly Amount[]): number =>
  roundAmount(amounts.reduce<number>((sum, amount) => sum + (readAmount(amount) ?? 0), 0));

export const groupThousands = (number: string): string =>
  number.replace(/\d+/, (whole) => whole.replace(/\B(?=(?:\d{3})+$)/g, ','));

const write = (value: Amount, form: (amount: number) => string): string => {
  const amount = readAmount(value);
  if (amount !== undefined) return form(amount);
  // A text without a number ("Free") is shown as it is.
  return typeof value === 'string' ? value : '';
};

/** "1250.500": for fields, requests and further arithmetic. */
export const plainAmount = (value: Amount, decimals: number = currencyDecimals()): string =>
  write(value, (amount) => roundAmount(amount, decimals).toFixed(decimals));

/** "1,250.500" */
export const formatAmount = (value: Amount, decimals?: number): string =>
  groupThousands(plainAmount(value, decimals));

/** Drops a fraction that is all zeros: "KWD 1.000" becomes "KWD 1", "KWD 1.005" stays. */
export const dropZeroFraction = (text: string): string =>
  text.replace(/([\d٠-٩])[.٫][0٠]+(?![\d٠-٩])/g, '$1');

/** A price with its currency's code, for services: "KWD 1,250.500". */
export const priceWithIsoCode = (value: Amount, currency = ''): string =>
  `${currency} ${displayAmount(value, currencyDecimals(currency))}`.trim();

/** An amount as the app shows it, without its currency: "1,250" and "1,250.50". */
export const displayAmount = (value: Amount, decimals?: number): string =>
  dropZeroFraction(formatAmount(value, decimals));
