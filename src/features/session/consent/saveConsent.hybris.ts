import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '../services/UserRepository';
import { shopper } from '../state/userFields';

export async function saveConsent(): Promise<void> {
  const data = { appId: ConfigHelper.getAppId(), dataProcessingConsent: true };
  await UserRepository.updateProfile({ pathParams: await shopper(), data });
}
