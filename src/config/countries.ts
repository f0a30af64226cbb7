import type { TextKey } from '@/i18n/TextKey';

/**
 * The countries in which each brand sells, in the order of the country picker. A new brand or country begins here: types
 * then name each table that lacks it.
 */
export const SHOPS = {
  ombrin: ['ae', 'sa', 'bh', 'kw', 'in'],
  tillo: ['ae', 'sa', 'kw'],
  pellan: ['ae', 'sa', 'bh', 'kw', 'qa', 'om'],
  korvi: ['ae', 'sa', 'bh', 'qa'],
  nuvella: ['bh'],
  fennick: ['ae', 'sa', 'bh', 'kw'],
  razzel: ['ae', 'sa', 'bh', 'kw'],
  zento: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  dovrin: ['ae', 'sa', 'bh', 'kw', 'qa', 'eg', 'om'],
  voltari: ['ae', 'om'],
} as const;

export type ConceptCode = keyof typeof SHOPS;
export type CountryCode = (typeof SHOPS)[ConceptCode][number];

interface CountryFacts {
  name: { en: string; ar: string };
  /** Egypt uses the Gulf's back ends, so it belongs to that region. */
  region: 'gcc' | 'in';
  /** Hours that the clocks are ahead of UTC; in summer, which gives the right day in winter, too. */
  utcHours: number;
  /** Dialling code without "+". */
  isdCode: string;
  /** Digits of a national mobile number. */
  phoneNumberLength: number;
  currency: string;
  /** The currency as shown beside a price. */
  currencySymbol: { en: string; ar: string };
  /** Decimal places of the currency. */
  decimals: 2 | 3;
  /** The number (Makani, PACI, postal code) that tells where a door is; elsewhere a text does. */
  landmark?: { digits: number; label: TextKey; message: TextKey };
}

const facts = (
  [en, ar]: [english: string, arabic: string],
  utcHours: number,
  isdCode: string,
  phoneNumberLength: number,
  currency: string,
  arabicSymbol: string,
  decimals: 2 | 3,
): CountryFacts => ({
  name: { en, ar },
  region: 'gcc',
  utcHours,
  isdCode,
  phoneNumberLength,
  currency,
  currencySymbol: { en: currency, ar: arabicSymbol },
  decimals,
});

export const COUNTRY_FACTS: Record<CountryCode, CountryFacts> = {
  ae: {
    ...facts(['UAE', 'الإمارات'], 4, '971', 9, 'AED', 'د.إ', 2),
    landmark: { digits: 10, label: 'checkOut:makani', message: 'myAccount:makaniValidationMessage' },
  },
  bh: facts(['Bahrain', 'البحرين'], 3, '973', 8, 'BHD', 'د.ب', 3),
  in: {
    ...facts(['India', 'الهند'], 5.5, '91', 10, 'INR', '₹', 2),
    region: 'in',
    currencySymbol: { en: '₹', ar: '₹' },
  },
  kw: {
    ...facts(['Kuwait', 'الكويت'], 3, '965', 8, 'KWD', 'د.ك', 3),
    landmark: { digits: 8, label: 'myAccount:paciNumber', message: 'myAccount:paciValidationMessage' },
  },
  sa: {
    ...facts(['Saudi Arabia', 'السعودية'], 3, '966', 9, 'SAR', 'ر.س', 2),
    landmark: { digits: 5, label: 'myAccount:postalCode', message: 'myAccount:landmarkValidationMessage' },
  },
  qa: facts(['Qatar', 'قطر'], 3, '974', 8, 'QAR', 'ر.ق', 2),
  eg: facts(['Egypt', 'مصر'], 3, '20', 10, 'EGP', 'ج.م', 2),
  om: facts(['Oman', 'عُمان'], 4, '968', 8, 'OMR', 'ر.ع', 3),
};
