import type { Language, Text } from '../catalogue/types';
import type { List } from '../panel/List';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import type { DeliveryRating, Order } from './Order';
import { allOrders } from './orders';
import { isArrived } from './worth';

interface Reason {
  code: string;
  name: Text;
  parts?: Reason[];
}
interface Range {
  from: number;
  to: number;
  heading: Text;
  reasons: Reason[];
}

const TIME: Reason = {
  code: 'TIME',
  name: { en: 'Time of delivery', ar: 'وقت التوصيل' },
  parts: [
    { code: 'LATE', name: { en: 'It came late', ar: 'وصل متأخرًا' } },
    { code: 'NO_NEWS', name: { en: 'Nobody told me when', ar: 'لم يخبرني أحد بالموعد' } },
  ],
};
const COURIER: Reason = {
  code: 'COURIER',
  name: { en: 'The courier', ar: 'المندوب' },
  parts: [
    { code: 'MANNERS', name: { en: 'Manners', ar: 'التعامل' } },
    { code: 'CALLS', name: { en: 'Too many calls', ar: 'كثرة الاتصالات' } },
  ],
};
const PACKAGING: Reason = { code: 'PACKAGING', name: { en: 'Packaging', ar: 'التغليف' } };

/** Questions for each range of scores. */
const RANGES: Range[] = [
  {
    from: 0,
    to: 6,
    heading: { en: 'What went wrong?', ar: 'ما الذي لم يكن على ما يرام؟' },
    reasons: [TIME, COURIER, PACKAGING],
  },
  {
    from: 7,
    to: 8,
    heading: { en: 'What could be better?', ar: 'ما الذي يمكن تحسينه؟' },
    reasons: [TIME, PACKAGING],
  },
  {
    from: 9,
    to: 10,
    heading: { en: 'What did you like most?', ar: 'ما أكثر ما أعجبك؟' },
    reasons: [{ ...TIME, parts: [] }, { ...COURIER, parts: [] }, PACKAGING],
  },
];

const reasonIn =
  (language: Language) =>
  ({ code, name }: Reason) => ({ code, name: name[language] });

export const ratingRanges = (language: Language) =>
  RANGES.map(({ from, to, heading, reasons }) => ({
    from,
    to,
    heading: heading[language],
    reasons: reasons.map((reason) => ({
      ...reasonIn(language)(reason),
      parts: (reason.parts ?? []).map(reasonIn(language)),
    })),
  }));

/** Saves a rating, which replaces an earlier one. */
export function rateDelivery(order: Order, parcelId: string | undefined, rating: DeliveryRating): void {
  const { score, category } = rating;
  const parcel = order.parcels.find(({ id }) => id === parcelId);
  const range = RANGES.find(({ from, to }) => from <= score && score <= to);
  const isKnown = !category || range?.reasons.some(({ code }) => code === category);
  const isThere = !parcelId || (parcel !== undefined && isArrived(parcel));
  if (!Number.isInteger(score) || !range || !isKnown || !isThere) {
    throw new Refusal('review incomplete');
  }
  if (parcel) parcel.rating = rating;
  else order.rating = rating;
}

export const ratingList: List = {
  key: 'ratings',
  title: 'Ratings of deliveries',
  rows: (world: World) =>
    allOrders(world).flatMap(({ number, rating, parcels }) =>
      [{ id: number, rating }, ...parcels].flatMap((one) =>
        one.rating ? [{ id: one.id, ...one.rating }] : [],
      ),
    ),
};
