import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { StoreLocator } from '../models/StoreLocator';

export const StoreLocatorService = {
  async fetchStoresAndRegions(): Promise<StoreLocator> {
    const answer = await CommerceClient.post(
      CommonService.sitePath('storeLocator'),
      {
        appId: ConfigHelper.getAppId(),
        fields: 'FULL',
        access_token: await signInSession.current()?.getAccessToken(),
      },
      undefined,
      { apiName: callNames.storeLocator.getLocation, expects: 'record' },
    );
    return readModel(StoreLocator, answer);
  },
};
