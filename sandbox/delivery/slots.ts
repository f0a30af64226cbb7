import type { Cart } from '../cart/Cart';
import { type Area, regions } from '../catalogue/places';
import { type World, worldState } from '../world';
import { howLargeItemsCome } from './deliverySwitches';

interface Slot {
  id: string;
  /** Written as "09:00". */
  from: string;
  to: string;
}

/** A day on which the furniture fleet comes. */
export interface Day {
  /** Written as "2025-12-31". */
  date: string;
  /** Sooner than usual, and dearer. */
  isExpress: boolean;
  slots: Slot[];
}

export interface BookedSlot extends Slot {
  date: string;
  isExpress: boolean;
}

const DAY = 24 * 60 * 60 * 1000;
const FRIDAY = 5;
const EXPRESS_DAYS = 2;
const FIRST = 1;
const LAST = 16;
const WINDOWS = [
  ['09:00', '13:00'],
  ['13:00', '17:00'],
  ['17:00', '21:00'],
];
/** End of the window that begins at this time. */
export const endOfWindow = (from: string): string | undefined =>
  WINDOWS.find(([start]) => start === from)?.[1];

/** Number of vans that a warehouse has for each delivery time. */
const VANS = 2;

/** Number of booked vans by delivery time. */
const bookedVansIn = worldState('taken slots', () => new Map<string, number>());

const isFree = (world: World, id: string): boolean => (bookedVansIn(world).get(id) ?? 0) < VANS;

/** The time that a cart has booked, unless it has gone to somebody else meanwhile. */
export const heldSlot = (world: World, { slot, order }: Pick<Cart, 'slot' | 'order'>) =>
  slot && (order || isFree(world, slot.id)) ? slot : undefined;

/** The free days, without the time that the cart has booked: nobody else can have it. */
export const daysWithoutOwn = (days: Day[], { slot }: Pick<Cart, 'slot'>): Day[] =>
  days
    .map((day) => ({ ...day, slots: day.slots.filter(({ id }) => id !== slot?.id) }))
    .filter(({ slots }) => slots.length > 0);

/** Days on which a warehouse has a free van. There are none on Fridays. */
export function daysOf(world: World, warehouse: string, now = Date.now()): Day[] {
  if (!warehouse) return [];
  return Array.from({ length: LAST }, (_, at) => new Date(now + (FIRST + at) * DAY))
    .filter((day) => day.getUTCDay() !== FRIDAY)
    .map((day, at) => {
      const date = day.toISOString().slice(0, 10);
      const slots = WINDOWS.map(([from, to]) => ({ id: `${warehouse}/${date}/${from}`, from, to }));
      return { date, isExpress: at < EXPRESS_DAYS, slots: slots.filter(({ id }) => isFree(world, id)) };
    })
    .filter(({ slots }) => slots.length > 0);
}

export const warehouseOf = ({ region }: Pick<Area, 'region'>): string =>
  regions.find(({ code }) => code === region)?.warehouse ?? '';

/** Days on which large items can come to an area. */
export const daysFor = (world: World, area: Area): Day[] =>
  howLargeItemsCome(world) === 'on a chosen day' ? daysOf(world, warehouseOf(area)) : [];

/** A free delivery time, with its day. */
export const findSlot = (world: World, area: Area, id: string): BookedSlot | undefined =>
  daysFor(world, area)
    .flatMap(({ slots, date, isExpress }) => slots.map((slot) => ({ ...slot, date, isExpress })))
    .find((slot) => slot.id === id);

/** Takes a delivery time, or frees it with a negative number. */
export function takeSlot(world: World, id: string, vans = 1): void {
  const bookedVans = bookedVansIn(world);
  bookedVans.set(id, Math.max(0, (bookedVans.get(id) ?? 0) + vans));
}

export const fillSlot = (world: World, id: string): void => takeSlot(world, id, VANS);
