import type { HistoryPage, OrderHistory } from './HistoryTypes';
import { OrderService } from './OrderService';
import { readOrder } from './readOrder';

/** The shopper's orders of a period, page by page. */
export const openHistory = (): OrderHistory => ({
  async load(page, months): Promise<HistoryPage> {
    const { orders, isLast } = await OrderService.getOrderHistory(page, months);
    return { items: orders.map(readOrder), totalHits: isLast ? 0 : Infinity, isIncomplete: false };
  },
});
