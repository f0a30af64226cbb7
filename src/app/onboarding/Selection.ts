import type { CountryCode } from '@/config/countries';

export interface Selection {
  country: CountryCode;
  language: 'en' | 'ar';
}
