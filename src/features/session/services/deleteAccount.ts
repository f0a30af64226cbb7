import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { UserRepository } from './UserRepository';

/** Ends the shopper's account, which the Hybris back end keeps for both roots. */
export const deleteAccount = async (pwd: string, reasonCode: string) =>
  UserRepository.deleteAccount({
    pathParams: await CommonService.getUserBasePathParams(),
    data: { pwd, appId: ConfigHelper.getAppId(), fields: 'FULL', reasonCode },
  });

/** Reasons for leaving in the shopper's language, where the back end has a list. */
export async function loadDeletionReasons(): Promise<{ reason: string; reasonCode: string }[]> {
  if (!isHybris) return [];
  const pathParams = await CommonService.getUserBasePathParams();
  const { getDeletionReasons: reasons } = await UserRepository.getDeletionReasons({ pathParams });
  return reasons.map(({ getReason: reason, getReasonCode: reasonCode }) => ({ reason, reasonCode }));
}
