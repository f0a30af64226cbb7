import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '../services/UserRepository';
import { shopperPathParams } from '../state/userFields';

export async function saveConsent(): Promise<void> {
  const data = { appId: ConfigHelper.getAppId(), dataProcessingConsent: true };
  await UserRepository.updateProfile({ pathParams: await shopperPathParams(), data });
}
