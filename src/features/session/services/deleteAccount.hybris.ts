import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from './UserRepository';

/** Ends the shopper's account. */
export const deleteAccount = async (pwd: string, reasonCode: string) =>
  UserRepository.deleteAccount({
    pathParams: await CommonService.getUserBasePathParams(),
    data: { pwd, appId: ConfigHelper.getAppId(), fields: 'FULL', reasonCode },
  });

/** Reasons for leaving in the shopper's language. */
export async function loadDeletionReasons(): Promise<{ reason: string; reasonCode: string }[]> {
  const pathParams = await CommonService.getUserBasePathParams();
  const { getDeletionReasons: reasons } = await UserRepository.getDeletionReasons({ pathParams });
  return reasons.map(({ getReason: reason, getReasonCode: reasonCode }) => ({ reason, reasonCode }));
}
