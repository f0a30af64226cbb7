import { momentOf } from '@/utils/dates';
import { periodBegin } from '@/utils/periodBegin';
import { readEach } from '@/utils/readEach';
import { orderSources } from '../broadleaf/orderSources';
import type { Order } from '../models/Order';
import { ALL_TIME, type HistoryPage, type OrderHistory } from './HistoryTypes';
import { OrderService } from './OrderService';
import { readOrder } from './readOrder';

type Json = Record<string, unknown>;

const isWithin =
  (months: string) =>
  ({ created }: Order): boolean =>
    months === ALL_TIME || !(momentOf(created) < periodBegin(Number(months)));

/** One pass through the pages, from the first one. */
interface HistoryPass {
  foreignOrders: Promise<PromiseSettledResult<Json[]>[]>;
  ownCount: number;
  ownCodes: Set<string>;
}

async function loadForeignPage(pass: HistoryPass, months: string, failure?: unknown): Promise<HistoryPage> {
  const answers = await pass.foreignOrders;
  const isIncomplete = failure !== undefined || answers.some(({ status }) => status === 'rejected');
  const orders = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
  const items = readEach(orders, readOrder).filter(isWithin(months));
  // Without the shop's own answer, an empty list could be wrong.
  if (failure !== undefined && items.length === 0) throw failure;
  return { items, totalHits: 0, isIncomplete };
}

/** The shopper's orders of a period: the shop's own page by page, then those of each other back end. */
export function openHistory(): OrderHistory {
  let latestPass: HistoryPass | undefined;
  return {
    async load(page, months) {
      // All services are asked at once, and the shop's own orders don't wait for the others.
      if (page === 0 || !latestPass) {
        const foreignOrders = Promise.allSettled(orderSources.names.map(orderSources.fetchHistory));
        latestPass = { foreignOrders, ownCount: 0, ownCodes: new Set() };
      }
      // A late answer belongs to the pass that requested it.
      const pass = latestPass;
      try {
        const orders = await OrderService.getOrderHistory(pass.ownCount, months);
        const items = readEach(orders, readOrder);
        // A service that ignores the page number repeats one of its pages.
        const hasNew = items.some(({ code }) => !pass.ownCodes.has(code));
        for (const { code } of items) pass.ownCodes.add(code);
        pass.ownCount += orders.length;
        if (hasNew) return { items, totalHits: Infinity, isIncomplete: false };
      } catch (error) {
        if (page > 0) throw error;
        return loadForeignPage(pass, months, error);
      }
      return loadForeignPage(pass, months);
    },
  };
}
