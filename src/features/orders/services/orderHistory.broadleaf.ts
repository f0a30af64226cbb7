import { periodBegin } from '@/utils/periodBegin';
import { orderSources } from '../broadleaf/orderSources';
import type { Order } from '../models/Order';
import type { HistoryPage, OrderHistory } from './HistoryTypes';
import { OrderService } from './OrderService';
import { readOrder } from './readOrder';

type Json = Record<string, unknown>;

const EVER = 240;

const isWithin =
  (months: string) =>
  ({ created }: Order): boolean =>
    Number(months) >= EVER || Date.parse(created) >= periodBegin(Number(months));

/** One pass through the pages, from the first one. */
interface Reading {
  others: Promise<PromiseSettledResult<Json[]>[]>;
  isOwnOver: boolean;
}

async function foreign({ others }: Reading, months: string, failure?: unknown): Promise<HistoryPage> {
  const answers = await others;
  const isIncomplete = failure !== undefined || answers.some(({ status }) => status === 'rejected');
  const items = answers
    .flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []))
    .map(readOrder)
    .filter(isWithin(months));
  // Without the shop's own answer, an empty list could be wrong.
  if (failure !== undefined && items.length === 0) throw failure;
  return { items, totalHits: 0, isIncomplete };
}

/** The shopper's orders of a period: the shop's own page by page, then those of each other back end. */
export function openHistory(): OrderHistory {
  let latest: Reading | undefined;
  return {
    async load(page, months) {
      // All services are asked at once, and the shop's own orders don't wait for the others.
      if (page === 0 || !latest) {
        const others = Promise.allSettled(orderSources.names.map(orderSources.history));
        latest = { others, isOwnOver: false };
      }
      // A late answer belongs to the pass that requested it.
      const reading = latest;
      if (reading.isOwnOver) return foreign(reading, months);
      try {
        const { orders, isLast } = await OrderService.getOrderHistory(page, months);
        reading.isOwnOver = isLast;
        if (orders.length > 0) {
          return { items: orders.map(readOrder), totalHits: Infinity, isIncomplete: false };
        }
      } catch (error) {
        if (page > 0) throw error;
        reading.isOwnOver = true;
        return foreign(reading, months, error);
      }
      return foreign(reading, months);
    },
  };
}
