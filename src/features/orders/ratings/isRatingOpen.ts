import { ConfigHelper } from '@/config/ConfigHelper';
import type { Order } from '../models/Order';

const DAY = 24 * 60 * 60 * 1000;
const dayOf = (date: string): number => Math.floor(Date.parse(date) / DAY);

/**
 * Deliveries from before they could be rated in the app are rated elsewhere, and so are those of the days before that
 * once one of them has been. The setting names the first day, and how many days before it count.
 */
export function isRatingOpen({ consignments }: Pick<Order, 'consignments'>): boolean {
  const [date, days] = ConfigHelper.getInAppNPSGoLiveDate().split('_');
  if (days === undefined) return true;
  const first = dayOf(date);
  const isRated = consignments.some(({ isNpsRatingCompleted }) => isNpsRatingCompleted);
  return consignments.reduce((isOpen, { actualDeliveryDate }) => {
    const day = dayOf(actualDeliveryDate);
    if (Number.isNaN(day) || day === first) return isOpen;
    return day >= first - Number(days) && !(isRated && day <= first);
  }, true);
}
