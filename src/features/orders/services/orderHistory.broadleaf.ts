import { orderSources } from '../broadleaf/orderSources';
import type { Order } from '../models/Order';
import type { HistoryPage, OrderHistory } from './HistoryTypes';
import { OrderRepository } from './OrderRepository';
import { readOrder } from './readOrder';

type Json = Record<string, unknown>;

const EVER = 240;

const isWithin =
  (months: string) =>
  ({ created }: Order): boolean => {
    const since = new Date();
    since.setMonth(since.getMonth() - Number(months));
    return Number(months) >= EVER || Date.parse(created) >= since.getTime();
  };

/** The shopper's orders of a period: the shop's own page by page, then those of each other back end. */
export function openHistory(): OrderHistory {
  let others: Promise<PromiseSettledResult<Json[]>[]> = Promise.resolve([]);
  let isOwnOver = false;
  let known = 0;

  async function foreign(months: string, failure?: unknown): Promise<HistoryPage> {
    const answers = await others;
    const isIncomplete = failure !== undefined || answers.some(({ status }) => status === 'rejected');
    if (failure !== undefined && answers.every(({ status }) => status === 'rejected')) throw failure;
    const items = answers
      .flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []))
      .map(readOrder)
      .filter(isWithin(months));
    return { items, totalHits: known + items.length, isIncomplete };
  }

  return {
    async load(page, months) {
      if (page === 0) {
        // All are asked at once; the shop's own orders wait for nobody.
        others = Promise.allSettled(orderSources.names.map(orderSources.history));
        isOwnOver = false;
        known = 0;
      }
      if (isOwnOver) return foreign(months);
      try {
        const { orders, isLast } = await OrderRepository.getOrderHistory(page, months);
        isOwnOver = isLast;
        known += orders.length;
        if (orders.length > 0) {
          return { items: orders.map(readOrder), totalHits: known + 1, isIncomplete: false };
        }
      } catch (error) {
        if (page > 0) throw error;
        isOwnOver = true;
        return foreign(months, error);
      }
      return foreign(months);
    },
  };
}
