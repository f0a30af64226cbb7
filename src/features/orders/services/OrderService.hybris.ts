import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { type ListedOrders, readListedOrder } from './readHybrisOrder';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

export const OrderService = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number, months: string) {
    const { orderHistoryDataList: records = [] } = await CommerceClient.get<ListedOrders>(
      await CommonService.shopperPath('orders'),
      {
        currentPage: page + 1,
        pageSize: PAGE_SIZE,
        orderRefineCode: months,
      },
      { apiName: callNames.orders.getOrderHistory },
    );
    return { orders: records.map(readListedOrder), isLast: records.length < PAGE_SIZE };
  },

  async getOrderDetails(orderId: string, _source?: string): Promise<Json> {
    return CommerceClient.get<Json>(
      await CommonService.shopperPath(`orders/${encodeURIComponent(orderId)}`),
      { fields: 'DEFAULT' },
      { apiName: callNames.orders.getOrderDetails, expects: ['code'] },
    );
  },
};
