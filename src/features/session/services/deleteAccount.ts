import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from './UserRepository';

/** Ends the shopper's account, which the Hybris back end keeps for both roots. */
export const deleteAccount = async (pwd: string, reasonCode: string) =>
  UserRepository.deleteAccount({
    pathParams: await CommonService.getUserBasePathParams(),
    data: { pwd, appId: ConfigHelper.getAppId(), fields: 'FULL', reasonCode },
  });
