import type { Found } from '../catalogue/catalogue';
import type { Area } from '../catalogue/places';
import type { Language, Text } from '../catalogue/types';
import { type Carrier, carrierOf, type DeliveryMode } from './parcelPlan';

const DAY = 24 * 60 * 60 * 1000;

const DAYS: Record<Carrier, number> = { virtual: 0, store: 0, pickUp: 1, courier: 2, vendor: 5, fleet: 7 };

const SOON: Text[] = [
  { en: 'Delivery today', ar: 'التوصيل اليوم' },
  { en: 'Delivery tomorrow', ar: 'التوصيل غدًا' },
  { en: 'Delivery in 2 days', ar: 'التوصيل خلال يومين' },
];

const say = (days: number): Text =>
  SOON[days] ?? {
    en: `Delivery in ${days} days`,
    ar: `التوصيل خلال ${days} ${days > 10 ? 'يومًا' : 'أيام'}`,
  };

export interface Promised {
  message: string;
  /** Written as "2025-12-31". */
  date: string;
  isToday: boolean;
}

const promiseIn = (days: number, language: Language): Promised => ({
  message: say(days)[language],
  date: new Date(Date.now() + days * DAY).toISOString().slice(0, 10),
  isToday: days === 0,
});

/** Additional days outside the warehouse's region. */
const extraDays = (by: Carrier, area?: Area): number =>
  area?.zone === 'Z2' && by !== 'store' && by !== 'virtual' ? 1 : 0;

/** Days from the order to the door. */
export const daysFor = (by: Carrier, area?: Area): number => DAYS[by] + extraDays(by, area);

/** Day on which a product arrives. */
export function promiseFor(article: Found, language: Language, area?: Area): Promised {
  return promiseIn(daysFor(carrierOf(article, area), area) + article.product.delivery.preOrderDays, language);
}

const TODAY = Date.now();

/** Release day of a pre-ordered product, the same while the sandbox runs. */
export const releasedOn = ({ delivery }: Found['product']): string =>
  new Date(TODAY + (delivery.preOrderDays + DAYS.courier) * DAY).toISOString().slice(0, 10);

const COLLECT: Text = { en: 'Ready to collect tomorrow', ar: 'جاهز للاستلام غدًا' };

/** The promise as a service says it that names days: "Delivery on Mon, 4 January". */
export function nameDay({ message, date }: Promised, language: Language): string {
  if (Date.parse(date) - Date.now() < DAY) return message;
  const locale = language === 'ar' ? 'ar-AE-u-nu-latn' : 'en-AE';
  const names = { weekday: 'short', day: 'numeric', month: 'long', timeZone: 'UTC' } as const;
  const day = new Date(date).toLocaleDateString(locale, names);
  return language === 'ar' ? `التوصيل يوم ${day}` : `Delivery on ${day}`;
}

/** Day on which the whole order has arrived, without goods that come by appointment. */
export function promiseForAll(goods: Found[], language: Language, mode: DeliveryMode, area?: Area): Promised {
  const hasOwnDay = (article: Found): boolean =>
    carrierOf(article) === 'fleet' || article.product.delivery.preOrderDays > 0;
  const others = goods.filter((article) => !hasOwnDay(article));
  const promises = (others.length > 0 ? others : goods).map((article) => promiseFor(article, language, area));
  const last = promises.reduce((late, one) => (one.date > late.date ? one : late));
  return mode === 'home' ? last : promiseBy('pickUp', language);
}

/** Delivery date for a whole area, by courier or by a vendor. */
export const promiseBy = (by: Carrier, language: Language, area?: Area): Promised => ({
  ...promiseIn(daysFor(by, area), language),
  ...(by === 'pickUp' && { message: COLLECT[language] }),
});

export const CUTOFF_HOUR = 16;

/** Minutes until four in the afternoon. Later orders leave a day later. */
export function minutesToCutoff(now = new Date()): number {
  const cutoff = new Date(now).setHours(CUTOFF_HOUR, 0, 0, 0);
  return Math.floor(
    (cutoff > now.getTime() ? cutoff - now.getTime() : cutoff + DAY - now.getTime()) / 60_000,
  );
}
