import { readEach } from '@/utils/readEach';
import type { HistoryPage, OrderHistory } from './HistoryTypes';
import { OrderService } from './OrderService';
import { readOrder } from './readOrder';

/** The shopper's orders of a period, page by page. */
export const openHistory = (): OrderHistory => ({
  async load(page, months): Promise<HistoryPage> {
    const orders = await OrderService.getOrderHistory(page, months);
    const totalHits = orders.length > 0 ? Infinity : 0;
    return { items: readEach(orders, readOrder), totalHits, isIncomplete: false };
  },
});
