import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { DateFormats } from './DateFormats';
import { type DateInput, type DateNames, ENGLISH, MONTHS, readDate, twoDigits, writeDate } from './dates';

interface Option {
  value: string;
  label: string;
}

const DATE_AND_TIME = isHybris ? DateFormats.DDMMMMYYYYHMMA : DateFormats.DDMMYYYYHMMA;

/** Milliseconds, or a text with a time. */
const HAS_TIME = /^\d{9,}$|\d:\d/;

const nameOfMonth = (english: string): string => I18nService.tComputed(`common:month${english}`);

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
  ordinal: (day) => (ConfigHelper.getLanguage() === 'ar' ? String(day) : ENGLISH.ordinal(day)),
};

/** Writes the date with English names, for services. An empty or unreadable date becomes an empty text. */
const convertDate = (date: DateInput, format: string): string => writeDate(readDate(date), format);

/** Writes the date in the shopper's language, by the phone's clock or one that is `offset` minutes ahead of UTC. */
const convertDateWithLocale = (date: DateInput, format: string, offset?: number): string =>
  writeDate(
    readDate(date, offset),
    ConfigHelper.getLanguage() === 'ar' ? format.replace(',', '،') : format,
    inLanguage,
  );

export const DateUtil = {
  getMonthOptions: (): Option[] =>
    MONTHS.map((name, index) => ({ value: twoDigits(index + 1), label: nameOfMonth(name) })),
  /** The days of a month ("01" to "12") in a leap year; without a month, 1 to 31. */
  getDatesInMonthOptions(month?: string): Option[] {
    const days = new Date(Date.UTC(2024, Number(month) || 1, 0)).getUTCDate();
    return Array.from({ length: days }, (_, index) => ({
      value: twoDigits(index + 1),
      label: String(index + 1),
    }));
  },

  // Dates as texts
  convertDate,
  convertDateWithLocale,
  currentDate: (format: string): string => convertDate(Date.now(), format),
  dayMonthYear: (date: DateInput, offset?: number): string =>
    convertDateWithLocale(date, DateFormats.DDMMMYYYY, offset),
  /** Only the day for a text without a time. */
  dayAndTime: (date: string, offset?: number): string =>
    convertDateWithLocale(date, HAS_TIME.test(date) ? DATE_AND_TIME : DateFormats.DDMMMYYYY, offset),

  isSameDate(first: DateInput, second: DateInput): boolean {
    const day = convertDate(first, DateFormats.SERVER_SIDE_DATE_FORMAT);
    return day !== '' && day === convertDate(second, DateFormats.SERVER_SIDE_DATE_FORMAT);
  },
};
