import { BLCustomerClient } from '@/api/broadleaf/BLCustomerClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { isMissing } from '@/api/isMissing';
import { orderSources } from '../broadleaf/orderSources';
import type { OrderSource } from '../models/OrderSource';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

const get = <Answer>(path: string, params?: object): Promise<Answer> =>
  BLCustomerClient.instance.request<Answer>({
    method: 'GET',
    url: `api/order-operations/orders${path}`,
    params,
    headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
  });

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number, months: string) {
    const { content = [], totalElements = content.length } = await get<{
      content?: Json[];
      totalElements?: number;
    }>('', { offset: page * PAGE_SIZE, size: PAGE_SIZE, months });
    return { orders: content, isLast: (page + 1) * PAGE_SIZE >= totalElements };
  },

  /** Links name an order, but not its service, so the shop's own back end is asked first. */
  async getOrderDetails(orderId: string, source?: OrderSource): Promise<Json> {
    const own = () => get<Json>(`/${encodeURIComponent(orderId)}`);
    if (source) return (await orderSources.details(source, orderId)) ?? {};
    try {
      return await own();
    } catch (error) {
      if (!isMissing(error)) throw error;
      for (const name of orderSources.names) {
        const found = await orderSources.details(name, orderId).catch(() => undefined);
        if (found) return found;
      }
      throw error;
    }
  },
};
