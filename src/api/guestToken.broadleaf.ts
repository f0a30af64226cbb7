import type { TokenRecord } from '@/storage/tokenStorage';
import type { ApiClient } from './ApiClient';
import { UserTypes } from './ApiConstants';
import { AuthenticationRepository } from './broadleaf/AuthenticationRepository';

export async function requestGuestToken(_client: ApiClient): Promise<TokenRecord> {
  const record = await AuthenticationRepository.generateGuestUserAccessToken();
  if (!record?.access_token) throw new Error('No guest token was given');
  return { ...record, user_type: UserTypes.guest };
}

/** It is short-lived and free: nothing is kept. */
export const storedGuestToken = async (): Promise<string | undefined> => undefined;
