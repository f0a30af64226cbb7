import { providedLater } from '@/utils/providedLater';

/** The shopper in the store. Filled by the sign-in feature; until then nobody is signed in. */
export const shopperState = providedLater<{ isUserLoggedIn(): boolean }>();

/** Tokens and signed-in shopper of this run, for code outside screens. */
export const TokenAccessorService = {
  accessToken: undefined as string | undefined,
  guestToken: undefined as string | undefined,

  isUserLoggedIn: (): boolean => shopperState.current()?.isUserLoggedIn() ?? false,
};
