import type { ListingPage } from '@/utils/listingLoader';
import type { Order } from '../models/Order';

/** Where the back end doesn't count the orders, their total is infinite until the last page, which says 0. */
export interface HistoryPage extends ListingPage<Order> {
  /** True when a service that may hold more orders didn't answer. */
  isIncomplete: boolean;
}

/** The period of all orders, in months. */
export const ALL_TIME = '240';

export interface OrderHistory {
  /** Pages are counted from 0, the period in months as text. */
  load: (page: number, months: string) => Promise<HistoryPage>;
}
