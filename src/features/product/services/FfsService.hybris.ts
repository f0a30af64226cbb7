import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel } from '@/models/model';
import { FfsAnswer, type FfsLine } from '../models/FfsLine';

export interface FfsRequest {
  areaCode?: string;
  lines: { refId?: string; products: readonly string[] }[];
}

/** Asks what a store near the shopper can send at once. */
export const FfsService = {
  /** Resolves with none, without a call, for no products. */
  async getFfsProducts({ areaCode, lines }: FfsRequest): Promise<FfsLine[]> {
    if (lines.length === 0) return [];
    const { countryCode: country } = LocaleService.current();
    const siteId = ConfigHelper.getSiteId();
    const answer = await CommerceClient.post(
      CommonService.sitePath('stock/storeInventory?', 'v3'),
      { areaCode, country, siteId, lines },
      { fields: 'FULL' },
      { apiName: callNames.ffs.getStoreInventoryUrl },
    );
    return readModel(FfsAnswer, answer).lines;
  },
};
