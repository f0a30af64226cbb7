import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';

export interface Locale {
  language: 'en' | 'ar';
  country: CountryCode;
}

/** The chosen language and country, with facts that depend on them. */
export function localeRecord({ language, country }: Locale) {
  const facts = COUNTRY_FACTS[country];
  return {
    language,
    country,
    /** The country as the back ends write it. */
    countryCode: country.toUpperCase(),
    isRegionGCC: facts.region === 'gcc',
    isCountryEG: country === 'eg',
    isCountryUAEKSA: country === 'ae' || country === 'sa',
    hasMultilingualSupport: facts.region === 'gcc',
    /** Dialling code with "+", as shown before a number. */
    isdCode: `+${facts.isdCode}`,
    /** Dialling code without "+", as sent before a number. */
    phoneExtension: facts.isdCode,
    phoneNumberLength: facts.phoneNumberLength,
    fullNameLength: 50,
    line2AddressLength: 50,
    line3AddressLength: 50,
    landmarkLength: facts.landmark?.digits ?? 50,
    landmarkInputType: facts.landmark ? ('number' as const) : ('default' as const),
  };
}

export type LocaleRecord = ReturnType<typeof localeRecord>;
