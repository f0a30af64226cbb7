import { westernDigits } from './digits';

export type DateInput = string | number | Date | null | undefined;

export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

const ISO =
  /^(\d{4})-(\d{1,2})-(\d{1,2})(?:[T ](\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?\s*(Z|[+-]\d{2}:?\d{2})?)?$/i;
/** "31/12/2025", "31-Dec-2025", "Wed, 31st December, 2025", each with or without a time. */
const WRITTEN =
  /^(?:[a-z]{3,9},?\s+)?(\d{1,2}|[a-z]{3,9})(?:st|nd|rd|th)?[\s/.,-]+(\d{1,2}|[a-z]{3,9})[\s/.,-]+(\d{4})(?:[\s,]+(\d{1,2}):(\d{2})(?::(\d{2}))?\s*([ap]m)?)?$/i;

/** A moment since 1970, which services may write as a text like other numbers. */
const MILLISECONDS = /^\d{12,}$/;

/** Reads "02", "Feb" or "February"; returns 0 for anything else. */
const monthNumber = (text: string): number =>
  Number(text) ||
  MONTHS.findIndex((name) => name.slice(0, 3).toLowerCase() === text.slice(0, 3).toLowerCase()) + 1;

/**
 * The local time at that moment, as the UTC fields of the result. `offset` counts minutes east of Greenwich; the
 * phone's own is the default.
 */
function clockAt(moment: number, offset = -new Date(moment).getTimezoneOffset()): Date {
  return new Date(moment + offset * 60_000);
}

/** Undefined for impossible days, such as 31 February. */
function clock(year: number, month: number, day: number, hour = 0, minute = 0, second = 0): Date | undefined {
  const date = new Date(Date.UTC(year, month - 1, day, hour, minute, second));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day ? date : undefined;
}

const offsetOf = (zone: string): number => {
  if (zone.toUpperCase() === 'Z') return 0;
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(-2));
  return zone.startsWith('-') ? -minutes : minutes;
};

/**
 * Reads the services' date formats. The UTC fields of the result are the ones to show. A text without a time zone keeps
 * its day and hour everywhere; any other input is converted to the phone's time, or to `offset`.
 */
export function readDate(input: DateInput, offset?: number): Date | undefined {
  if (input === null || input === undefined || input === '') return undefined;
  if (typeof input !== 'string' || MILLISECONDS.test(input)) {
    const moment = Number(input);
    return Number.isFinite(moment) ? clockAt(moment, offset) : undefined;
  }
  const text = westernDigits(input.trim());
  const iso = ISO.exec(text);
  if (iso) {
    const [year, month, day, hour, minute, second] = iso.slice(1, 7).map((part) => Number(part ?? 0));
    const date = clock(year, month, day, hour, minute, second);
    return date && iso[7] ? clockAt(date.getTime() - offsetOf(iso[7]) * 60_000, offset) : date;
  }
  const match = WRITTEN.exec(text);
  if (!match) return undefined;
  const [, first, second, year, hours = '0', minute = '0', seconds = '0', marker] = match;
  const [day, month] = Number.isNaN(Number(first)) ? [second, first] : [first, second];
  const hour = marker ? (Number(hours) % 12) + (marker.toLowerCase() === 'pm' ? 12 : 0) : Number(hours);
  return clock(Number(year), monthNumber(month), Number(day), hour, Number(minute), Number(seconds));
}

/** The moment in milliseconds; not a number without a readable date. A text without a time zone counts as UTC. */
export const momentOf = (input: DateInput): number => readDate(input, 0)?.getTime() ?? Number.NaN;

export interface DateNames {
  month(english: string): string;
  weekday(english: string): string;
  marker(marker: 'am' | 'pm'): string;
  ordinal(day: number): string;
}

const ordinalEnding = (day: number): string =>
  (day > 10 && day < 14 ? undefined : ['th', 'st', 'nd', 'rd'][day % 10]) ?? 'th';

export const ENGLISH: DateNames = {
  month: (english) => english,
  weekday: (english) => english,
  marker: (marker) => marker,
  ordinal: (day) => day + ordinalEnding(day),
};

export const twoDigits = (number: number): string => String(number).padStart(2, '0');

const PARTS: Record<string, (date: Date, names: DateNames) => string> = {
  YYYY: (date) => String(date.getUTCFullYear()),
  MMMM: (date, names) => names.month(MONTHS[date.getUTCMonth()]),
  MMM: (date, names) => names.month(MONTHS[date.getUTCMonth()].slice(0, 3)),
  MM: (date) => twoDigits(date.getUTCMonth() + 1),
  Do: (date, names) => names.ordinal(date.getUTCDate()),
  DD: (date) => twoDigits(date.getUTCDate()),
  D: (date) => String(date.getUTCDate()),
  ddd: (date, names) => names.weekday(WEEKDAYS[date.getUTCDay()]),
  h: (date) => String(date.getUTCHours() % 12 || 12),
  mm: (date) => twoDigits(date.getUTCMinutes()),
  a: (date, names) => names.marker(date.getUTCHours() < 12 ? 'am' : 'pm'),
};
const PART = /YYYY|MMMM|MMM|MM|Do|DD|D|ddd|h|mm|a/g;

/** Formats the result of `readDate`; empty without a date. */
export const writeDate = (date: Date | undefined, pattern: string, names: DateNames = ENGLISH): string =>
  date ? pattern.replace(PART, (part) => PARTS[part](date, names)) : '';
