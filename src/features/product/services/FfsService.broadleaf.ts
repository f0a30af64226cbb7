import { CommerceClient } from '@/api/CommerceClient';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { readModel } from '@/models/model';
import { FfsAnswer, type FfsLine } from '../models/FfsLine';

export interface FfsRequest {
  data: { refId: string; skuCodes: readonly string[] }[];
}

/** Asks what the shopper's store can send at once. */
export const FfsService = {
  /** Resolves with none, without a call, for no products and while the shopper has no store. */
  async getFfsProducts({ data: lines }: FfsRequest): Promise<FfsLine[]> {
    if (lines.length === 0) return [];
    const { storeCode: rmsStoreCode } = (await areaStorage.read()).area;
    if (!rmsStoreCode || !ConfigHelper.isFulfillmentModuleEnabled()) return [];
    const answer = await CommerceClient.post(
      'api/inventory/shop-sku-inventory/store/stock-availability',
      { rmsStoreCode, lines },
      undefined,
      { apiName: callNames.ffs.getFfsUrl },
    );
    return readModel(FfsAnswer, answer).lines;
  },
};
