import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { ConfigHelper } from '@/config/ConfigHelper';

type Json = Record<string, unknown>;

const PAGE_SIZE = 20;

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  /** Newest first; pages are counted from 0. */
  async getOrderHistory(page: number): Promise<{ orders: Json[]; total: number }> {
    const { siteId, language, userId } = await CommonService.getUserBasePathParams();
    const { orders = [], pagination } = await HybrisClient.instance.get<{
      orders?: Json[];
      pagination?: { totalResults?: number };
    }>(
      `v2/${siteId}/${language}/users/${userId}/orders`,
      { appId: ConfigHelper.getAppId(), fields: 'FULL', currentPage: page, pageSize: PAGE_SIZE },
      { apiName: HybrisApiNames.orders.getOrderHistory },
    );
    return { orders, total: pagination?.totalResults ?? orders.length };
  },

  async getOrderDetails(orderId: string): Promise<Json> {
    const { siteId, language, userId } = await CommonService.getUserBasePathParams();
    return HybrisClient.instance.get<Json>(
      `v2/${siteId}/${language}/users/${userId}/orders/${encodeURIComponent(orderId)}`,
      { appId: ConfigHelper.getAppId(), fields: 'FULL' },
      { apiName: HybrisApiNames.orders.getOrderDetails },
    );
  },
};
