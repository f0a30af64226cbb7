import type { Language, Text } from '../../../catalogue/types';
import { arrivalOf, isTracked } from '../../../orders/arrival';
import type { Order, Parcel, ParcelStep } from '../../../orders/Order';
import { pieceState } from '../../../orders/returnsState';
import { STEP_NAMES } from '../../../orders/stepNames';
import { isArrived, lastStep } from '../../../orders/worth';
import { pagesAt } from '../../../pages/address';
import { articleCode } from '../carts/cartRecord';

const WORDS: Record<ParcelStep, string> = {
  placed: 'Placed',
  packed: 'Processing',
  shipped: 'Shipped',
  delivered: 'Delivered',
  'ready to collect': 'Ready for Collection',
  collected: 'Collected',
  cancelled: 'Cancelled',
  'not delivered': 'Cancelled',
  'not collected': 'Cancelled',
};

const HOURS: Text = { en: '5 hours', ar: '5 ساعات' };

/** Possible or finished actions for a line's pieces in a parcel. Gift cards that were sent have a state of their own. */
function actionsFor(order: Order, parcel: Parcel, entry: number) {
  const { code, open } = pieceState(order, parcel, entry);
  const mail = parcel.isMailLost ? 'ACTIVATION_FAILED' : isArrived(parcel) ? 'FULFILLED' : code;
  return { status: { code: parcel.by === 'virtual' ? mail : code }, open };
}

/** State of a line. Where its pieces differ, those with possible actions count. */
export function lineStatus(order: Order, entry: number) {
  const states = order.parcels
    .filter(({ items }) => items.some((item) => item.entry === entry))
    .map((parcel) => actionsFor(order, parcel, entry).status);
  return states.find(({ code }) => code === 'CE' || code === 'RE') ?? states[0];
}

/** How far an order or a parcel is, as a code and in words. */
export const progressOf = (parcel: Parcel, language: Language) => ({
  progressStatus: WORDS[lastStep(parcel)],
  statusDisplay: STEP_NAMES[lastStep(parcel)][language],
});

export function parcelRecord(order: Order, parcel: Parcel, language: Language, url: string) {
  const { id, by, items, rating } = parcel;
  const { due, came } = arrivalOf(order, parcel);
  const number = id.replace('/', '');
  return {
    code: id,
    ...progressOf(parcel, language),
    clickCollect: by === 'pickUp',
    entries: items.map(({ entry: entryNumber, quantity }) => {
      const { status, open: openQuantity } = actionsFor(order, parcel, entryNumber);
      const product = { code: articleCode(order.lines[entryNumber].sku) };
      return { orderEntry: { entryNumber, product, status }, quantity, openQuantity };
    }),
    estimatedDeliveryDate: due,
    deliveryEstimateMessage: by === 'store' ? HOURS[language] : '',
    actualDeliveryDate: came,
    isNpsRatingCompleted: rating !== undefined,
    ...(isTracked(parcel) && {
      trackingID: number,
      trackingURL: `${pagesAt(url)}/carrier?number=${number}&lang=${language}`,
    }),
  };
}

/** The booked day and time of large items, in the form that the delivery step has for it. */
export function reservedSlots(order: Order) {
  const booked = order.parcels.find(({ slot }) => slot);
  const { due = '', from: startTime, until: endTime } = booked ? arrivalOf(order, booked) : {};
  return startTime ? [{ value: { date: due.slice(0, 10), slot: { startTime, endTime } } }] : [];
}
