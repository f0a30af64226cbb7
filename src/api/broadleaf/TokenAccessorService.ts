import { providedLater } from '@/utils/providedLater';

interface ShopperState {
  isUserLoggedIn(): boolean;
  getLoginResponse(): { access_token?: string } | null | undefined;
}

/** The shopper in the store. Filled by the sign-in feature; until then nobody is signed in. */
export const shopperState = providedLater<ShopperState>();

/** Tokens and signed-in shopper of this run, for code outside screens. */
export const TokenAccessorService = {
  accessToken: undefined as string | undefined,
  guestToken: undefined as string | undefined,

  isUserLoggedIn: (): boolean => shopperState.current()?.isUserLoggedIn() ?? false,

  async getActiveToken(): Promise<string | undefined> {
    if (!TokenAccessorService.isUserLoggedIn()) return undefined;
    TokenAccessorService.accessToken ||= shopperState.current()?.getLoginResponse()?.access_token;
    return TokenAccessorService.accessToken;
  },
};
