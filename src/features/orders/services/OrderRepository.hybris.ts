import { CommonService } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { ConfigHelper } from '@/config/ConfigHelper';

type Json = Record<string, unknown>;

/** Orders as their shoppers follow them. */
export const OrderRepository = {
  async getOrderDetails(orderId: string): Promise<Json> {
    const { siteId, language, userId } = await CommonService.getUserBasePathParams();
    return HybrisClient.instance.get<Json>(
      `v2/${siteId}/${language}/users/${userId}/orders/${encodeURIComponent(orderId)}`,
      { appId: ConfigHelper.getAppId(), fields: 'FULL' },
      { apiName: HybrisApiNames.orders.getOrderDetails },
    );
  },
};
