import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ConfigHelper } from '@/config/ConfigHelper';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number, months: string) {
    const { orderHistoryDataList: found = [] } = await CommerceClient.instance.get<{
      orderHistoryDataList?: { code: string; placed?: string; orderData: Json }[];
    }>(
      await CommonService.shopperPath('orders'),
      {
        appId: ConfigHelper.getAppId(),
        currentPage: page + 1,
        pageSize: PAGE_SIZE,
        orderRefineCode: months,
      },
      { apiName: HybrisApiNames.orders.getOrderHistory, promises: 'record' },
    );
    // The order inside goes by its cart's code.
    const orders = found.map(({ code, placed, orderData }) => ({
      created: placed,
      ...orderData,
      code,
      cartCode: orderData.code,
    }));
    return { orders, isLast: found.length < PAGE_SIZE };
  },

  async getOrderDetails(orderId: string, _source?: string): Promise<Json> {
    return CommerceClient.instance.get<Json>(
      await CommonService.shopperPath(`orders/${encodeURIComponent(orderId)}`),
      { appId: ConfigHelper.getAppId(), fields: 'DEFAULT' },
      { apiName: HybrisApiNames.orders.getOrderDetails, promises: ['code'] },
    );
  },
};
