import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { DateFormats } from './DateFormats';
import { type DateInput, type DateNames, ENGLISH, MONTHS, readDate, two, writeDate } from './dates';

interface Option {
  value: string;
  label: string;
}

const KUWAIT_OFFSET = 3 * 60;

const nameOfMonth = (english: string): string => I18nService.tComputed(`common:month${english}`);

/** Reads a full or short English name, in any case. */
function getMonthName(name = ''): string {
  const wanted = name.toLowerCase();
  const month = MONTHS.find((full) => [full, full.slice(0, 3)].some((form) => form.toLowerCase() === wanted));
  return month ? nameOfMonth(month.slice(0, 3)) : '';
}

const WEEKDAY_KEYS = {
  mon: 'common:dayMon',
  tue: 'common:dayTue',
  wed: 'common:dayWed',
  thu: 'common:dayThr',
  fri: 'common:dayFri',
  sat: 'common:daySat',
  sun: 'common:daySun',
} as const;

function getWeekdayName(name = ''): string {
  const key = WEEKDAY_KEYS[name.toLowerCase() as keyof typeof WEEKDAY_KEYS];
  return key ? I18nService.t(key) : '';
}

const inLanguage: DateNames = {
  month: nameOfMonth,
  weekday: getWeekdayName,
  marker: (marker) => I18nService.t(`ovantiPayWallet:${marker}`),
  ordinal: (day) => (I18nService.locale === 'ar' ? String(day) : ENGLISH.ordinal(day)),
};

/**
 * English names, for keys and services. Only a month-first input has to be named; the other forms are
 * recognised. Nothing comes of an empty or unreadable date.
 */
const convertDate = (date: DateInput, format: string, isUtc = false, inputFormat = ''): string =>
  writeDate(readDate(date, isUtc ? 0 : undefined, inputFormat.startsWith('M')), format);

const write = (date: Date | undefined, format: string): string =>
  writeDate(date, I18nService.locale === 'ar' ? format.replace(',', '،') : format, inLanguage);

/** Writes the date in the shopper's language. */
const convertDateWithLocale = (date: DateInput, format: string): string => write(readDate(date), format);

const dayMonthYear = (date: DateInput): string => convertDateWithLocale(date, DateFormats.DDMMMYYYY);
const dateAndTime = isHybris ? DateFormats.DDMMMMYYYYHMMA : DateFormats.DDMMYYYYHMMA;

export const DateUtil = {
  getMonthOptions: (): Option[] =>
    MONTHS.map((name, index) => ({ value: two(index + 1), label: nameOfMonth(name) })),
  /** The days of a month ("01" to "12") in a leap year; without one, all that a month can have. */
  getDatesInMonthOptions(month?: string): Option[] {
    const days = new Date(Date.UTC(2024, Number(month) || 1, 0)).getUTCDate();
    return Array.from({ length: days }, (_, index) => ({ value: two(index + 1), label: String(index + 1) }));
  },

  // Dates as texts
  getMonthName,
  convertDate,
  convertDateWithLocale,
  currentDate: (format: string): string => convertDate(Date.now(), format),
  getDateFormatWithAmPm: (date: DateInput): string => convertDateWithLocale(date, dateAndTime),
  dayMonthYear,
  monthAndYear: (date: DateInput): string => convertDateWithLocale(date, DateFormats.MMMYYYY),
  formatToKuwaitTimeZone: (date: DateInput, hasTime = true): string =>
    write(readDate(date, KUWAIT_OFFSET), hasTime ? dateAndTime : DateFormats.DDMMMYYYY),

  isSameDate(first: DateInput, second: DateInput): boolean {
    const day = convertDate(first, DateFormats.SERVER_SIDE_DATE_FORMAT);
    return day !== '' && day === convertDate(second, DateFormats.SERVER_SIDE_DATE_FORMAT);
  },
};
