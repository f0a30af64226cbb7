import { beforeEach, describe, expect, it } from 'vitest';
import { COUNTRY_FACTS } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import * as money from './money';

beforeEach(() => LocaleService.setLocale({ country: 'ae', language: 'en' }));

it.each([
  ['AED 1,250.00', 1250],
  ['1,250.5 AED', 1250.5],
  ['د.إ 1,250.50', 1250.5],
  ['١٬٢٥٠٫٥٠٠ د.ك', 1250.5],
  ['\u202a\u200eKWD\u00a01.005\u202c', 1.005],
  ['₹ 1,25,000', 125000],
  ['Rs.500', 500],
  ['-AED 20.00', -20],
  ['- 20.00 د.إ', -20],
  ['Pre-paid AED 20', 20],
  ['0.00', 0],
  ['Free', undefined],
  ['', undefined],
  [undefined, undefined],
  [Number.NaN, undefined],
])('reads %j as %j', (text, amount) => {
  expect(money.readAmount(text)).toBe(amount);
});

it('rounds halves up by their decimal digits, not by their binary value', () => {
  // 0.005, 0.015, 0.025 …
  const halves = Array.from({ length: 200_000 }, (_, index) => (index * 10 + 5) / 1000);
  const wrong = halves.filter((half, index) => money.roundAmount(half, 2) !== (index + 1) / 100);
  expect(wrong).toEqual([]);
  expect(money.roundAmount(-1.005, 2)).toBe(-1.01);
  expect(money.plainAmount(-0.001)).toBe('0.00');
  expect(money.plainAmount(0.1 + 0.2)).toBe('0.30');
});

describe.each([
  ['ae', 'AED', { whole: '1,250', half: '1,250.50', plain: '1250.50', coin: 0.01 }],
  ['kw', 'KWD', { whole: '1,250', half: '1,250.500', plain: '1250.500', coin: 0.001 }],
] as const)('in %s', (country, currency, written) => {
  beforeEach(() => LocaleService.setLocale({ country }));

  it('shows amounts with the decimals of the currency, and without when they are all zeros', () => {
    const display = (value: number) => money.displayAmount(value);
    expect([display(1250), display(1250.5)]).toEqual([written.whole, written.half]);
    expect(money.plainAmount(1250.5)).toBe(written.plain);
  });

  it.each(['en', 'ar'] as const)(
    'reads the same amount from a price that it has written (%s)',
    async (language) => {
      await LocaleService.setLocale({ language });
      const symbol = COUNTRY_FACTS[country].currencySymbol[language];
      for (const amount of [written.coin, 1, 10, 999.99, 1000, 1234567.89]) {
        expect(money.readAmount(money.priceWithIsoCode(amount, currency))).toBe(amount);
        expect(money.readAmount(`- ${symbol} ${money.formatAmount(amount)}`)).toBe(-amount);
      }
    },
  );
});

it('writes a price in its own currency, also in another country', () => {
  expect(money.priceWithIsoCode(1234.5, 'BHD')).toBe('BHD 1,234.500');
  expect(money.priceWithIsoCode(5, '')).toBe('5');
});

it.each([
  ['KWD 1.000', 'KWD 1'],
  ['KWD 1.005', 'KWD 1.005'],
  ['KWD 10.500', 'KWD 10.500'],
  ['AED 1,250.00', 'AED 1,250'],
  ['15.00 AED', '15 AED'],
  ['١٫٠٠٠ د.ك', '١ د.ك'],
  ['', ''],
])('removes only a fraction of zeros: %j', (price, shortPrice) => {
  expect(money.dropZeroFraction(price)).toBe(shortPrice);
});

it('leaves a text without a number as it is, and separates thousands', () => {
  expect(money.displayAmount('Free')).toBe('Free');
  expect(money.displayAmount(undefined)).toBe('');
  expect(money.groupThousands('1000')).toBe('1,000');
  expect(money.groupThousands('1234.5678')).toBe('1,234.5678');
});
