import { BLCustomerClient } from '@/api/broadleaf/BLCustomerClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';

type Json = Record<string, unknown>;

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  getOrderDetails: (orderId: string): Promise<Json> =>
    BLCustomerClient.instance.request<Json>({
      method: 'GET',
      url: `api/order-operations/orders/${encodeURIComponent(orderId)}`,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    }),
};
