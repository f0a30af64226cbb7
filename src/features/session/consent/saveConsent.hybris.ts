/*
 * Saves the consent as a profile update that also carries the app's id.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '../services/UserRepository';

export const saveConsent = (): Promise<unknown> =>
  UserRepository.updateProfile({ data: { appId: ConfigHelper.getAppId(), dataProcessingConsent: true } });
