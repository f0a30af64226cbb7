import type { CountryCode } from '@/config/countries';

/** The bundle that serves each country. */
export const BUNDLE_OF_COUNTRY: Record<CountryCode, 'hybris' | 'broadleaf'> = {
  ae: 'hybris',
  bh: 'broadleaf',
  eg: 'broadleaf',
  in: 'hybris',
  kw: 'broadleaf',
  om: 'broadleaf',
  qa: 'hybris',
  sa: 'hybris',
};
