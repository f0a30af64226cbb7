import type { CountryCode } from '@/config/countries';

/**
 * National mobile numbers as shoppers type them, without the dialling code. One leading 0 passes here: forms
 * have a message of their own for it. A number that fits several countries counts as the first one's.
 */
export const MOBILE_PATTERNS: Record<CountryCode, RegExp> = {
  bh: /^0?[36]\d{7}$/,
  eg: /^0?1[0125]\d{8}$/,
  om: /^0?[79]\d{7}$/,
  qa: /^0?[3567]\d{7}$/,
  kw: /^0?(?:[569]\d|41)\d{6}$/,
  sa: /^0?5\d{8}$/,
  ae: /^0?5\d{8}$/,
  in: /^0?[6-9]\d{9}$/,
};
