import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { readModel } from '@/models/model';
import { getState } from '@/store/getState';
import { type AskedArticles, FastDeliveryAnswer, type FastDeliveryLine } from '../models/FastDeliveryLine';

export const FastDeliveryService = {
  /** Asks which articles a store near the shopper's area sends within hours: none until there is such a store. */
  async fetchLines(articles: readonly AskedArticles[]): Promise<FastDeliveryLine[]> {
    const rmsStoreCode = AreaSelectionSelector.getStoreCode(getState());
    if (articles.length === 0 || !rmsStoreCode || !ConfigHelper.isFulfillmentModuleEnabled()) return [];
    const lines = articles.map(({ refId, codes }) => ({ refId, skuCodes: codes }));
    const answer = await CommerceClient.post(
      'api/inventory/shop-sku-inventory/store/stock-availability',
      { rmsStoreCode, lines },
      undefined,
      { apiName: callNames.ffs.getFfsUrl },
    );
    return readModel(FastDeliveryAnswer, answer).lines;
  },
};
