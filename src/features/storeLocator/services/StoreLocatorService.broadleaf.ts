import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import { StoreLocator } from '../models/StoreLocator';

export const StoreLocatorService = {
  async fetchStores(concept = ConfigHelper.getConceptName()): Promise<StoreModel[]> {
    const stores = await BLBrowseClient.get<object[]>(
      `api/stores/allStores/${LocaleService.current().countryCode}`,
      { conceptShortCode: concept.toLowerCase(), lang: ConfigHelper.getLanguage() },
      { apiName: callNames.storeLocator.getLocation, headers: blHeaders.context(), expects: 'list' },
    );
    return ObjectMapper.deserializeArray(StoreModel, stores);
  },
  /** Broadleaf loads stores and regions separately. */
  async fetchStoresAndRegions(): Promise<StoreLocator> {
    const [stores, regions] = await Promise.all([
      StoreLocatorService.fetchStores(),
      CommonService.fetchRegions({ country: LocaleService.current().countryCode }),
    ]);
    return ObjectMapper.deserialize(StoreLocator, {
      pointOfServicess: stores.map(ObjectMapper.serialize),
      regions: { regions },
    });
  },
};
