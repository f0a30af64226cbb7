import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { isMissing } from '@/api/isMissing';
import { readPageFacts } from '@/api/readPageFacts';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { readEach } from '@/utils/readEach';
import { type ListedOrders, readListedOrder } from './readHybrisOrder';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

export const OrderService = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number, months: string) {
    const response = await CommerceClient.get<ListedOrders>(
      await CommonService.shopperPath('orders'),
      {
        currentPage: page + 1,
        pageSize: PAGE_SIZE,
        orderRefineCode: months,
      },
      { apiName: callNames.orders.getOrderHistory, mayBeNone: true },
    );
    const { orderHistoryDataList: records = [] } = response;
    const { total = records.length < PAGE_SIZE ? 0 : Infinity } = readPageFacts(response);
    return { orders: readEach(records, readListedOrder), total };
  },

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
