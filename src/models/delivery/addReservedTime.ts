import { todayInShop } from '@/config/shopClock';
import { copyWith } from '../model';
import type { DeliveryDay } from './DeliveryDay';

/** Adds the time that the shopper has reserved to the free ones: booking systems no longer list it there. */
export function addReservedTime(days: readonly DeliveryDay[], reservedDay?: DeliveryDay): DeliveryDay[] {
  const { slot } = reservedDay ?? {};
  const freeDay = days.find(({ day }) => day === reservedDay?.day);
  const freeSlots = freeDay?.slots ?? [];
  const isListed = freeSlots.some(({ startTime, endTime }) =>
    slot ? startTime === slot.startTime && endTime === slot.endTime : false,
  );
  const isOver = reservedDay !== undefined && reservedDay.day < todayInShop();
  if (!reservedDay || !slot || isListed || isOver) return [...days];
  const slots = [...freeSlots, slot].sort((one, other) => (one.startTime < other.startTime ? -1 : 1));
  const ownDay = copyWith(freeDay ?? reservedDay, { slots });
  return [...days.filter((day) => day !== freeDay), ownDay].sort((one, other) => one.time - other.time);
}
