/*
 * Checks how dates are read from many notations and written in English or the shopper's language.
 * The clock stands still and translations return their keys, so expected texts such as
 * "common:monthJan" show which key was requested. Cases without an offset must hold in whatever
 * time zone the tests run.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { textLanguage } from '@/i18n/textLanguage';
import { DateFormats } from './DateFormats';
import { DateUtil } from './DateUtil';

beforeEach(() => {
  // Only Date is faked; timers keep running as usual.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-01-21T21:30:00Z') });
  // Each text is its key.
  vi.spyOn(I18nService, 'tComputed').mockImplementation((key) => key);
  vi.spyOn(I18nService, 't').mockImplementation((key) => key);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// The milliseconds stand for noon UTC, which keeps the 31st in zones less than twelve hours away.
// Impossible days such as 30 February give an empty text instead of rolling over into the next
// month.
it.each([
  ['2025-12-31', '31 Dec 2025'],
  ['2025-12-31 23:59:59', '31 Dec 2025'],
  ['31/12/2025', '31 Dec 2025'],
  ['31-December-2025', '31 Dec 2025'],
  ['31st Dec, 2025', '31 Dec 2025'],
  ['Dec 31, 2025', '31 Dec 2025'],
  ['Wed, 31 Dec 2025 10:20', '31 Dec 2025'],
  ['٣١/١٢/٢٠٢٥', '31 Dec 2025'],
  ['1767182400000', '31 Dec 2025'],
  ['2025-02-30', ''],
  ['31/31/2025', ''],
  ['tomorrow', ''],
  ['', ''],
  [null, ''],
])('reads the day %j in any time zone', (text, day) => {
  expect(DateUtil.convertDate(text, DateFormats.DDMMMYYYY)).toBe(day);
});

it('shows a time in the requested time zone, or in that of the phone', () => {
  const moment = '2024-12-31T23:30:00+0000';
  // The expected local values come from Date itself, since the zone of the machine varies. "Z"
  // replaces "+0000" because the standard date format wants a colon in an offset.
  const local = new Date(moment.replace('+0000', 'Z'));
  // 03:30 at four hours ahead of UTC is 23:30 of the previous day in UTC, so even the year
  // changes.
  expect(DateUtil.convertDateWithLocale('2025-01-01T03:30:00.000+04:00', 'YYYY-MM-DD h:mm a', 0)).toBe(
    '2024-12-31 11:30 ovantiPayWallet:pm',
  );
  // The remainder is 0 at midnight and noon, which a twelve-hour clock shows as 12.
  expect(DateUtil.convertDate(moment, 'D h')).toBe(`${local.getDate()} ${local.getHours() % 12 || 12}`);
  // 180 minutes ahead of UTC turns 23:30 into 2:30 of the next day.
  expect(DateUtil.convertDateWithLocale(moment, DateFormats.DDMMYYYYHMMA, 180)).toBe(
    '01 common:monthJan 2025, 2:30 ovantiPayWallet:am',
  );
});

// Covers the edges: the hours 0 and 12 are both written as 12, 12 takes "th" although 2 takes
// "nd", and 02/01 is read with the day first.
it.each([
  ['2024-01-01T00:05:00', 'Do MMM, YYYY h:mm a', '1st Jan, 2024 12:05 am'],
  ['2024-01-12T12:05:00', 'Do MMM, YYYY h:mm a', '12th Jan, 2024 12:05 pm'],
  ['2024-01-23', 'ddd Do', 'Tue 23rd'],
  ['02/01/2024', 'DD MMM', '02 Jan'],
])('writes %s in the format %s', (date, pattern, written) => {
  expect(DateUtil.convertDate(date, pattern)).toBe(written);
});

it('separates the weekday from the date with the comma of the language', () => {
  vi.spyOn(textLanguage, 'current').mockReturnValue('ar');
  // Arabic also drops the ordinal ending: 21 instead of 21st.
  expect(DateUtil.convertDateWithLocale('2024-01-21', 'ddd, Do MMM')).toBe(
    'common:daySun، 21 common:monthJan',
  );
});

it('translates the names of months, and "am" and "pm"', () => {
  expect(DateUtil.convertDateWithLocale('2024-01-21T15:05:00', DateFormats.DDMMMMYYYYHMMA)).toBe(
    '21 common:monthJanuary 2024, 3:05 ovantiPayWallet:pm',
  );
});

it('writes a time only where the text has one', () => {
  // Midnight still counts as a time, because the text decides and not the hour. The pattern skips
  // the month, whose short or full form depends on isHybris.
  expect(DateUtil.dayAndTime('2024-01-21T00:00:00')).toMatch(/ 2024, 12:00 ovantiPayWallet:am$/);
  expect(DateUtil.dayAndTime('2024-01-21')).toMatch(/ 2024$/);
});

it('offers the days that a month can have', () => {
  const lastDay = (month?: string) => DateUtil.getDatesInMonthOptions(month).at(-1)?.value;
  // No month falls back to January's 31 days; February has 29 because the days are counted in
  // 2024, a leap year.
  expect([lastDay(), lastDay('02'), lastDay('04'), lastDay('12')]).toEqual(['31', '29', '30', '31']);
  expect(DateUtil.getMonthOptions()[8]).toEqual({ value: '09', label: 'common:monthSeptember' });
});

it('recognises the same day in two formats, but not in an unreadable one', () => {
  expect(DateUtil.isSameDate('2024-01-10', '10-January-2024')).toBe(true);
  // Both texts become empty, and two empty days must not pass as equal.
  expect(DateUtil.isSameDate('soon', 'soon')).toBe(false);
});
