import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '../services/UserRepository';
import { shopperIds } from '../state/userFields';

export async function saveConsent(): Promise<void> {
  const data = { appId: ConfigHelper.getAppId(), dataProcessingConsent: true };
  await UserRepository.updateProfile({ pathParams: await shopperIds(), data });
}
