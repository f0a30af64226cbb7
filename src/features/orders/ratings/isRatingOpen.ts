import { ConfigHelper } from '@/config/ConfigHelper';
import { momentOf } from '@/utils/dates';
import type { Order } from '../models/Order';

const DAY = 24 * 60 * 60 * 1000;
const dayNumber = (date: string): number => Math.floor(momentOf(date) / DAY);

/**
 * The setting names the day when ratings in the app began, and how many days before it are included. Deliveries of
 * those earlier days can't be rated once any parcel of the order is.
 */
export function isRatingOpen({ consignments }: Pick<Order, 'consignments'>): boolean {
  const [date, days] = ConfigHelper.getInAppNPSGoLiveDate().split('_');
  if (days === undefined) return true;
  const firstDay = dayNumber(date);
  const isRated = consignments.some(({ isNpsRatingCompleted }) => isNpsRatingCompleted);
  return consignments.reduce((isOpen, { actualDeliveryDate }) => {
    const day = dayNumber(actualDeliveryDate);
    if (Number.isNaN(day) || day === firstDay) return isOpen;
    return day >= firstDay - Number(days) && !(isRated && day <= firstDay);
  }, true);
}
