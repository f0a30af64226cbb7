import { find } from '../catalogue/catalogue';
import { findArea } from '../catalogue/places';
import { daysFor } from '../delivery/promise';
import { endOfWindow } from '../delivery/slots';
import type { Order, Parcel } from './Order';
import { isArrived, isGone } from './worth';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
/** Hours until goods from a store arrive. */
const WITHIN_HOURS = 5;

/** How far the shops' clocks are ahead of UTC. */
const ZONES: Record<Order['country'], string> = {
  ae: '+04:00',
  sa: '+03:00',
  kw: '+03:00',
  bh: '+03:00',
  om: '+04:00',
  qa: '+03:00',
  eg: '+03:00',
  in: '+05:30',
};

export interface Arrival {
  /** Expected day. */
  due: string;
  /** Begin and end of the booked time, written as "09:00". */
  from?: string;
  until?: string;
  /** Day of the actual arrival. */
  came?: string;
}

/** Days until a pre-ordered product is released; 0 if the parcel also holds other goods. */
const waitFor = ({ lines }: Order, { items }: Parcel): number =>
  Math.min(...items.map(({ entry }) => find(lines[entry]?.sku)?.product.delivery.preOrderDays ?? 0));

/** Expected and actual arrival of a parcel. */
export function arrivalOf(order: Order, parcel: Parcel): Arrival {
  const { placedAt, country } = order;
  const { by, to, slot, steps, isSameDay } = parcel;
  const came = isArrived(parcel) ? new Date(steps[steps.length - 1].at).toISOString() : undefined;
  const [, date, from] = slot?.split('/') ?? [];
  if (date) {
    const due = `${date}T${from}:00.000${ZONES[country]}`;
    return { due, from, until: endOfWindow(from), came };
  }
  if (isSameDay) return { due: new Date(placedAt).toISOString(), came };
  const area = 'address' in to ? findArea(to.address.area) : undefined;
  const lasts = by === 'store' ? WITHIN_HOURS * HOUR : (daysFor(by, area) + waitFor(order, parcel)) * DAY;
  return { due: new Date(placedAt + lasts).toISOString(), came };
}

/** Tells whether the carrier offers tracking. */
export const isTracked = (parcel: Parcel): boolean =>
  parcel.by !== 'pickUp' &&
  parcel.by !== 'virtual' &&
  !isGone(parcel) &&
  parcel.steps.some(({ name }) => name === 'shipped');
