import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from './UserRepository';

/** Ends the shopper's account. */
export const deleteAccount = async (pwd: string, reasonCode: string) =>
  UserRepository.deleteAccount({
    data: { pwd, appId: ConfigHelper.getAppId(), fields: 'FULL', reasonCode },
  });

/** Reasons for leaving in the shopper's language. */
export const loadDeletionReasons = async (): Promise<{ reason: string; reasonCode: string }[]> =>
  UserRepository.getDeletionReasons();
