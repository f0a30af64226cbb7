import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { readModel, readModels, writeModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { withExtra } from '@/utils/withExtra';
import { StoreLocator } from '../models/StoreLocator';

export const StoreLocatorService = {
  async fetchStores(concept: string = ConfigHelper.getConceptName()): Promise<StoreModel[]> {
    const stores = await BLBrowseClient.get<object[]>(
      `api/stores/allStores/${LocaleService.current().countryCode}`,
      { conceptShortCode: concept.toLowerCase(), lang: ConfigHelper.getLanguage() },
      { apiName: callNames.storeLocator.getLocation, headers: blHeaders.context(), expects: 'list' },
    );
    return readModels(StoreModel, stores);
  },
  /** Broadleaf loads stores and regions separately. The regions only filter the stores. */
  async fetchStoresAndRegions(): Promise<StoreLocator> {
    const [stores, regions = []] = await withExtra(
      StoreLocatorService.fetchStores(),
      CommonService.fetchRegions({ country: LocaleService.current().countryCode }),
    );
    return readModel(StoreLocator, {
      pointOfServicess: stores.map(writeModel),
      regions: { regions },
    });
  },
};
