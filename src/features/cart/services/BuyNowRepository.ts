import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { LineRecord } from '@/features/analytics/facts/commerceFacts';

export interface BuyNowAnswer {
  qrtBillingPageData?: {
    cart?: {
      entries?: LineRecord[];
      appliedProductPromotions?: { promotion?: { title?: string; code?: string } }[];
    };
  };
}

export const BuyNowRepository = {
  async buyNow(code: string, qty: number): Promise<BuyNowAnswer> {
    const path = await CommonService.shopperPath('buynow-add');
    const data = { qty, code, appId: ConfigHelper.getAppId() };
    const apiName = callNames.carts.buyNow;
    return CommerceClient.post(path, data, { fields: 'FULL' }, { apiName, expects: 'record' });
  },
};
