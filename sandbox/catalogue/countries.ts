/** Facts of the countries. */
import type { CountryCode } from '../../src/config/countries';
import type { Text } from './types';

export interface Country {
  name: Text;
  currency: string;
  currencyName: Text;
  /** Digits after the point in prices. */
  decimals: 2 | 3;
  dialling: string;
  /** A number that could be a shopper's, without the dialling code. */
  mobile: string;
  capital: [latitude: number, longitude: number];
}

type Row = [
  en: string,
  ar: string,
  currency: string,
  symbol: string,
  decimals: 2 | 3,
  dialling: string,
  mobile: string,
  lat: number,
  lng: number,
];

const rows: Record<CountryCode, Row> = {
  ae: [
    'United Arab Emirates',
    'الإمارات العربية المتحدة',
    'AED',
    'د.إ',
    2,
    '971',
    '501234567',
    25.2048,
    55.2708,
  ],
  sa: ['Saudi Arabia', 'المملكة العربية السعودية', 'SAR', 'ر.س', 2, '966', '512345678', 24.7136, 46.6753],
  kw: ['Kuwait', 'الكويت', 'KWD', 'د.ك', 3, '965', '50012345', 29.3759, 47.9774],
  bh: ['Bahrain', 'البحرين', 'BHD', 'د.ب', 3, '973', '36001234', 26.2285, 50.586],
  om: ['Oman', 'عُمان', 'OMR', 'ر.ع', 3, '968', '92123456', 23.588, 58.3829],
  qa: ['Qatar', 'قطر', 'QAR', 'ر.ق', 2, '974', '33123456', 25.2854, 51.531],
  eg: ['Egypt', 'مصر', 'EGP', 'ج.م', 2, '20', '1001234567', 30.0444, 31.2357],
  in: ['India', 'الهند', 'INR', '₹', 2, '91', '9812345678', 19.076, 72.8777],
};

export const countries = Object.fromEntries(
  Object.entries(rows).map(([code, [en, ar, currency, symbol, decimals, dialling, mobile, lat, lng]]) => [
    code,
    {
      name: { en, ar },
      currency,
      currencyName: { en: currency, ar: symbol },
      decimals,
      dialling,
      mobile,
      capital: [lat, lng],
    },
  ]),
) as Record<CountryCode, Country>;

/** Rounds to the smallest coin of the country. */
export const rounder = (country: CountryCode) => {
  const scale = 10 ** countries[country].decimals;
  return (amount: number): number => Math.round(amount * scale * (1 + Number.EPSILON)) / scale;
};
