import { isHybris } from '@/root';

export type CountryCode = 'ae' | 'bh' | 'in' | 'kw' | 'sa' | 'qa' | 'eg' | 'om';
export type Region = 'gcc' | 'in';

export interface Country {
  code: CountryCode;
  name: string;
}

export const COUNTRIES: Record<CountryCode, Country> = {
  ae: { code: 'ae', name: 'UAE' },
  bh: { code: 'bh', name: 'Bahrain' },
  in: { code: 'in', name: 'India' },
  kw: { code: 'kw', name: 'Kuwait' },
  sa: { code: 'sa', name: 'Saudi Arabia' },
  qa: { code: 'qa', name: 'Qatar' },
  eg: { code: 'eg', name: 'Egypt' },
  om: { code: 'om', name: 'Oman' },
};

export interface CountryFacts {
  /** Egypt uses the Gulf's back ends, so it belongs to that region. */
  region: Region;
  /** Dialling code without "+". */
  isdCode: string;
  /** Digits of a national mobile number. */
  phoneNumberLength: number;
  currency: string;
  /** The currency as shown beside a price. */
  currencySymbol: { en: string; ar: string };
  /** Decimal places of the currency. */
  decimals: 2 | 3;
  /** Digits of the number (Makani, PACI, postal code) that tells where a door is; elsewhere a text does. */
  landmarkDigits?: number;
}

const facts = (
  region: Region,
  isdCode: string,
  phoneNumberLength: number,
  currency: string,
  arabicSymbol: string,
  decimals: 2 | 3 = 2,
): CountryFacts => ({
  region,
  isdCode,
  phoneNumberLength,
  currency,
  currencySymbol: { en: currency, ar: arabicSymbol },
  decimals,
});

export const COUNTRY_FACTS: Record<CountryCode, CountryFacts> = {
  ae: { ...facts('gcc', '971', 9, 'AED', 'د.إ'), landmarkDigits: 10 },
  bh: facts('gcc', '973', 8, 'BHD', 'د.ب', 3),
  in: { ...facts('in', '91', 10, 'INR', '₹'), currencySymbol: { en: '₹', ar: '₹' } },
  kw: { ...facts('gcc', '965', 8, 'KWD', 'د.ك', 3), landmarkDigits: 8 },
  sa: { ...facts('gcc', '966', 9, 'SAR', 'ر.س'), landmarkDigits: 5 },
  qa: facts('gcc', '974', 8, 'QAR', 'ر.ق'),
  eg: facts('gcc', '20', 10, 'EGP', 'ج.م'),
  om: facts('gcc', '968', 8, 'OMR', 'ر.ع', 3),
};

/** Region and concept to the countries in which that concept's back end sells. */
export const conceptServerSupportCountry: Partial<Record<Region, Record<string, CountryCode[]>>> = {
  ...(isHybris && { in: { ombrin: ['in'] } }),
  gcc: {
    ombrin: ['ae', 'bh', 'kw', 'sa'],
    tillo: ['ae', 'kw', 'sa'],
    pellan: ['ae', 'bh', 'kw', 'sa', 'qa', 'om'],
    korvi: ['ae', 'bh', 'sa', 'qa'],
    nuvella: ['bh'],
    fennick: ['ae', 'bh', 'kw', 'sa'],
    razzel: ['ae', 'bh', 'kw', 'sa'],
    zento: ['ae', 'bh', 'kw', 'sa', 'qa', 'eg', 'om'],
    dovrin: ['ae', 'bh', 'kw', 'sa', 'qa', 'eg', 'om'],
    ...(!isHybris && { voltari: ['ae', 'om'] }),
  },
};

const DEFAULT_OFFER: CountryCode[] = ['ae', 'sa', 'bh', 'kw'];

const OFFERED: Record<string, CountryCode[]> = {
  nuvella: isHybris ? ['bh'] : DEFAULT_OFFER,
  korvi: isHybris ? ['ae', 'sa', 'bh', 'qa'] : ['ae', 'sa', 'bh'],
  tillo: ['ae', 'sa', 'kw'],
  ombrin: ['ae', 'sa'],
  fennick: isHybris ? ['ae'] : ['ae', 'sa'],
  zento: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  dovrin: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  pellan: ['ae', 'sa', 'bh', 'kw', 'qa', 'om'],
  razzel: DEFAULT_OFFER,
  ...(!isHybris && { voltari: ['ae', 'om'] }),
};

/** Countries that the country picker knows for a concept. */
export const supportedCountriesBasedOnConcept = (concept: string): Country[] =>
  (OFFERED[concept] ?? DEFAULT_OFFER).map((code) => COUNTRIES[code]);

export const sellsIn = (concept: string, country: string): boolean =>
  Object.values(conceptServerSupportCountry).some((concepts) =>
    concepts[concept]?.includes(country as CountryCode),
  );

/** The country until one is chosen: the first one that the concept offers where it sells. */
export const homeCountryOf = (concept: string): CountryCode => {
  const offered = supportedCountriesBasedOnConcept(concept);
  return (offered.find(({ code }) => sellsIn(concept, code)) ?? offered[0]).code;
};
