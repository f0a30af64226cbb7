import type { RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLCustomerClient } from '@/api/broadleaf/clients';
import { isMissing } from '@/api/isMissing';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { orderSources } from '../broadleaf/orderSources';
import type { OrderSource } from '../models/OrderSource';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

const get = <Answer>(path: string, params?: object, options?: RequestOptions): Promise<Answer> =>
  BLCustomerClient.request<Answer>(
    {
      method: 'GET',
      url: `api/order-operations/orders${path}`,
      params,
      headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
    },
    options,
  );

export const OrderService = {
  /** Newest first, without the first `offset` ones. A page may have fewer than the app asks for. */
  getOrderHistory: (offset: number, months: string): Promise<Json[]> =>
    get('', { offset, size: PAGE_SIZE, months }, { expects: 'list', mayBeNone: true }),

  /** An order of the shop's own back end. */
  getOwnOrder: (orderId: string): Promise<Json> =>
    get(`/${encodeURIComponent(orderId)}`, undefined, { expects: ['orderNumber'] }),

  /** Links name an order, but not its service, so the shop's own back end is asked first, then the others. */
  async getOrderDetails(orderId: string, source?: OrderSource): Promise<Json> {
    let failure: unknown = new Error(UNKNOWN_ORDER);
    for (const name of source ? [source] : [undefined, ...orderSources.names]) {
      try {
        const order = name
          ? await orderSources.fetchOrder(name, orderId)
          : await OrderService.getOwnOrder(orderId);
        if (order) return order;
      } catch (error) {
        // A service that doesn't answer may know the order.
        if (!isMissing(error)) failure = error;
      }
    }
    throw failure;
  },
};
