import type { HistoryPage, OrderHistory } from './HistoryTypes';
import { OrderRepository } from './OrderRepository';
import { readOrder } from './readOrder';

/** The shopper's orders of a period, page by page. */
export const openHistory = (): OrderHistory => {
  let known = 0;
  return {
    async load(page, months): Promise<HistoryPage> {
      const { orders, isLast } = await OrderRepository.getOrderHistory(page, months);
      known = (page === 0 ? 0 : known) + orders.length;
      return { items: orders.map(readOrder), totalHits: isLast ? known : known + 1, isIncomplete: false };
    },
  };
};
