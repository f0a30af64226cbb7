import type { TokenRecord } from '@/storage/tokenStorage';
import { singleFlight } from '@/utils/singleFlight';
import type { ApiClient } from './ApiClient';
import type { AuthHelper } from './AuthHelper';
import { requestGuestToken, storedGuestToken } from './guestToken';

/** Everybody is a guest as long as the sign-in feature has not provided its session. */
export function guestSession(client: ApiClient): AuthHelper {
  let token: string | undefined;
  let isRestored = false;

  const restore = singleFlight(async () => {
    token = await storedGuestToken();
    isRestored = true;
  });

  const loginGuest = singleFlight(async (): Promise<TokenRecord> => {
    const record = await requestGuestToken(client);
    token = record.access_token;
    return record;
  });

  return {
    async getAccessToken() {
      if (!isRestored) await restore();
      // Without a token the shop's open pages still load.
      return token ?? (await loginGuest().catch(() => undefined))?.access_token;
    },
    getUserId: async () => 'anonymous',
    isLoggedUser: async () => false,
    clearGuestUserData: async () => {
      token = undefined;
    },
    updateRefreshToken: loginGuest,
    loginGuest,
  };
}
