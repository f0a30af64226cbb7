import { BLCustomerClient } from '@/api/broadleaf/BLCustomerClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number): Promise<{ orders: Json[]; total: number }> {
    const { content = [], totalElements } = await BLCustomerClient.instance.request<{
      content?: Json[];
      totalElements?: number;
    }>({
      method: 'GET',
      url: `api/order-operations/orders?offset=${page * PAGE_SIZE}&size=${PAGE_SIZE}`,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    });
    return { orders: content, total: totalElements ?? content.length };
  },

  getOrderDetails: (orderId: string): Promise<Json> =>
    BLCustomerClient.instance.request<Json>({
      method: 'GET',
      url: `api/order-operations/orders/${encodeURIComponent(orderId)}`,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    }),
};
