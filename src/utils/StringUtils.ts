import { PlatformUtils } from '@/platform/PlatformUtils';
import * as money from './money';

const capitalizeFirstLetter = (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1);

const toTitleCase = (text = ''): string =>
  text.toLowerCase().replace(/(^|\s)(\S)/g, (_, before, letter) => before + letter.toUpperCase());

export const StringUtils = {
  // Letters and words
  capitalizeFirstLetter,
  toTitleCase,
  /** "home-decor" reads "Home Decor". */
  convertToReadableFormat: (code = ''): string => toTitleCase(code.replace(/[-_]+/g, ' ').trim()),
  hasNumber: (text = ''): boolean => /\d/.test(text),
  hasLowercaseLetter: (text = ''): boolean => /[a-z]/.test(text),
  hasUppercaseLetter: (text = ''): boolean => /[A-Z]/.test(text),
  isArabicText: (text = ''): boolean => /[\u0600-\u06ff]/.test(text),
  /** Keeps its order inside right-to-left text: phone numbers, codes. */
  leftToRight: (text = ''): string => (text ? `\u202a${text}\u202c` : ''),

  /**
   * Adds thousands separators. Two decimals, as usual for money, become three where the currency has three. Without
   * `decimals` the number keeps its own.
   */
  numberWithCommas(value: money.Amount, decimals?: number): string {
    if (decimals === undefined) return money.groupThousands(String(money.readAmount(value) ?? ''));
    return money.formatAmount(value, decimals === 2 ? money.currencyDecimals() : decimals);
  },
  getIsoFormattedPrice: (value: money.Amount, currency = ''): string =>
    `${currency} ${money.displayAmount(value, money.currencyDecimals(currency))}`.trim(),

  // Markup and addresses
  removeBraces: (text = ''): string => text.replace(/[(){}[\]]/g, ''),
  removeHtmlTags: (text = ''): string => text.replace(/<[/!]?[a-z-][^>]*>/gi, ''),
  isValidUrl: (text = ''): boolean => /^https?:\/\/[^\s/?#]+(?:[/?#]\S*)?$/i.test(text),
  safeDecodeURIComponent(text = ''): string {
    try {
      return decodeURIComponent(text);
    } catch {
      return text;
    }
  },

  // Data
  serialize(value: unknown): string {
    if (value === undefined || value === null) return '';
    return typeof value === 'object' ? JSON.stringify(value) : String(value);
  },
  isValidJSON(text: string): boolean {
    try {
      JSON.parse(text);
      return true;
    } catch {
      return false;
    }
  },
  generateUUID: (): string =>
    'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
      const digit = Math.floor(Math.random() * 16);
      return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
    }),
  iosRandomNumber: (): number => Math.floor(Math.random() * 1e13),

  // Names, codes and cards
  getPlatformDependentEventName: (name: string): string => name + PlatformUtils.getPlatformWithUnderscore(),
  /** "ZQ-1234" and "zento_1234" are 1234 to the stock service. */
  removeBrandNameFromId: (code = ''): string => code.replace(/^[a-z]+[-_:\s]+/i, ''),
  /** "mona@example.com" shows as "m***@example.com". */
  maskEmailAddress(address = ''): string {
    const at = address.lastIndexOf('@');
    const name = at < 0 ? address : address.slice(0, at);
    return `${name.length > 1 ? name.charAt(0) : ''}***${at < 0 ? '' : address.slice(at)}`;
  },
  formatLoyaltyCardNumber: (number = ''): string => number.replace(/\s+/g, '').replace(/(.{4})(?=.)/g, '$1 '),
};
