import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { isMissing } from '@/api/isMissing';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { readEach } from '@/utils/readEach';
import { type ListedOrders, readListedOrder } from './readHybrisOrder';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

export const OrderService = {
  /** Newest first; pages are counted from 0. Only an empty one is the last: others may be shorter than asked for. */
  async getOrderHistory(page: number, months: string): Promise<Json[]> {
    const { orderHistoryDataList = [] } = await CommerceClient.get<ListedOrders>(
      await CommonService.shopperPath('orders'),
      { currentPage: page + 1, pageSize: PAGE_SIZE, orderRefineCode: months },
      { apiName: callNames.orders.getOrderHistory, mayBeNone: true },
    );
    return readEach(orderHistoryDataList, readListedOrder);
  },

  getOwnOrder: (orderId: string): Promise<Json> => OrderService.getOrderDetails(orderId),

  async getOrderDetails(orderId: string, _source?: string): Promise<Json> {
    return CommerceClient.get<Json>(
      await CommonService.shopperPath(`orders/${encodeURIComponent(orderId)}`),
      { fields: 'DEFAULT' },
      { apiName: callNames.orders.getOrderDetails, expects: ['code'] },
    ).catch((error) => {
      throw isMissing(error) ? new Error(UNKNOWN_ORDER) : error;
    });
  },
};
