import { ConfigHelper } from '@/config/ConfigHelper';
import { UserRepository } from '../services/UserRepository';

export async function saveConsent(): Promise<void> {
  const data = { appId: ConfigHelper.getAppId(), dataProcessingConsent: true };
  await UserRepository.updateProfile({ data });
}
