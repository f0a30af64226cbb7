import type { CountryCode } from '../catalogue/concepts';

/** Fees for paying in cash. */
export const cashFees: Record<CountryCode, number> = {
  ae: 10,
  sa: 10,
  kw: 1,
  bh: 1,
  om: 1,
  qa: 10,
  eg: 20,
  in: 49,
};
