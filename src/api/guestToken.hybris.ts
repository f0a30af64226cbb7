import { ConfigHelper } from '@/config/ConfigHelper';
import { StorageService } from '@/storage/StorageService';
import type { TokenRecord } from '@/storage/tokenStorage';
import type { ApiClient } from './ApiClient';
import { GrantTypes, TOKEN_URI, UserTypes } from './ApiConstants';
import { HybrisApiNames } from './HybrisApiNames';
import { clearRefusedSession } from './hybris/refusedSession';

export async function requestGuestToken(client: ApiClient): Promise<TokenRecord> {
  const form = { grant_type: GrantTypes.clientCredentials, client_id: ConfigHelper.getClientId() };
  const apiName = HybrisApiNames.users.guestLogin;
  const answer = await client.post<TokenRecord>(TOKEN_URI, form, undefined, { apiName });
  const record = { ...answer, user_type: UserTypes.guest };
  await StorageService.saveUserToken(record);
  return record;
}

export async function storedGuestToken(): Promise<string | undefined> {
  await clearRefusedSession();
  return (await StorageService.getUserToken())?.access_token;
}
