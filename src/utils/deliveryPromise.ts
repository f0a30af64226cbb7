import { westernDigits } from './digits';

type Language = 'en' | 'ar';

const SOON = { en: 'Arriving soon', ar: 'سيصل قريبًا' };

/** Arabic words are compared without the vowel mark that some senders leave out. */
const withoutMarks = (text: string): string => text.replace(/\u064b/g, '');

const HOURS = /(\d+)\s*[-–]\s*(\d+)\s*(?:hr|ساعا)/;
const BY_TIME = /(\d{1,2})\s*(am|pm)\s*(today|tomorrow)/;
const BY_TIME_ARABIC = /(\d{1,2})\s*(صباحا|مساء)\s*(اليوم|غدا)/;
const BY_DAY_ARABIC = /(اليوم|غدا)\s*(\d{1,2})\s*(am|pm)/;

/** One sentence with the hour and the day of arrival. */
function formatTimeDay(hour: string, marker: string, day: string, language: Language): string {
  const isMorning = /^(?:am|صباحا)$/i.test(withoutMarks(marker));
  const isToday = /^(?:today|اليوم)$/i.test(day);
  if (language === 'en') {
    return `Arriving by ${hour} ${isMorning ? 'AM' : 'PM'} ${isToday ? 'today' : 'tomorrow'}`;
  }
  return `يصلك ${isToday ? 'اليوم' : 'غدًا'} قبل الساعة (${hour} ${isMorning ? 'صباحًا' : 'مساءً'})`;
}

/** The back end words its promise loosely; the shopper reads one of a few fixed sentences. */
export function getFormattedDeliveryMessage(message?: string | null): string {
  const text = withoutMarks(westernDigits(message ?? '').toLowerCase());
  const language = /[\u0600-\u06ff]/.test(message ?? '') ? 'ar' : 'en';

  const hours = HOURS.exec(text);
  if (hours) {
    const [, from, to] = hours;
    return language === 'en' ? `Arriving in ${from}-${to} Hrs` : `يصلك خلال (${from} إلى ${to} ساعات)`;
  }
  const byTime = BY_TIME.exec(text);
  if (byTime) return formatTimeDay(byTime[1], byTime[2], byTime[3], language);
  const byTimeArabic = BY_TIME_ARABIC.exec(text);
  if (byTimeArabic) return formatTimeDay(byTimeArabic[1], byTimeArabic[2], byTimeArabic[3], 'ar');
  const byDay = BY_DAY_ARABIC.exec(text);
  if (byDay) return formatTimeDay(byDay[2], byDay[3], byDay[1], 'ar');
  return SOON[language];
}
