import type { Language, Text } from '../catalogue/types';
import { arrivalOf, isTracked } from '../orders/arrival';
import type { Order, Parcel, ParcelStep } from '../orders/Order';
import { STEP_NAMES } from '../orders/stepNames';
import { isArrived, lastStep } from '../orders/worth';
import { pagesAt } from '../pages/address';

const HOURS: Text = { en: '5 hours', ar: '5 ساعات' };

/** A back end's words for the steps of a parcel. */
export type StepWords = Record<ParcelStep, string>;

const mailState = (parcel: Parcel): string =>
  parcel.isMailLost ? 'ACTIVATION_FAILED' : isArrived(parcel) ? 'FULFILLED' : 'IN_PROGRESS';

/** A parcel in both back ends' form. They differ in their words, and in the names of the contents. */
export function parcelRecord<Item>(
  order: Order,
  parcel: Parcel,
  { words, language, url, itemOf }: Reader<Item>,
) {
  const { id, by, items } = parcel;
  const { due, from, came } = arrivalOf(order, parcel);
  const number = id.replace('/', '');
  return {
    code: id,
    progressStatus: words[lastStep(parcel)],
    statusDisplay: STEP_NAMES[lastStep(parcel)][language],
    clickCollect: by === 'pickUp',
    fromStore: by === 'store',
    entries: items.map(({ entry, quantity }) => ({ ...itemOf(entry, parcel), quantity })),
    estimatedDeliveryDate: due,
    deliveryEstimateMessage: by === 'store' ? HOURS[language] : '',
    deliveryTime: from ?? '',
    actualDeliveryDate: came,
    ...(by === 'virtual' && { giftCardStatus: mailState(parcel) }),
    isNpsRatingCompleted: parcel.rating !== undefined,
    ...(isTracked(parcel) && {
      trackingID: number,
      trackingURL: `${pagesAt(url)}/carrier?number=${number}&lang=${language}`,
    }),
  };
}

interface Reader<Item> {
  words: StepWords;
  language: Language;
  url: string;
  /** A line of the order, as this back end names it. */
  itemOf: (entry: number, parcel: Parcel) => Item;
}
