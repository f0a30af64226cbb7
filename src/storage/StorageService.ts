import { changeQueue } from '@/utils/changeQueue';
import * as cart from './cartStorage';
import { deviceFacts } from './deviceFacts';
import { rootSecrets } from './rootSecrets';
import * as token from './tokenStorage';

const enqueue = changeQueue();

const inTurn =
  <Arguments extends unknown[], Result>(step: (...values: Arguments) => Promise<Result>) =>
  (...values: Arguments): Promise<Result> =>
    enqueue(() => step(...values));

/**
 * Data that features keep on the device. Changes of session and cart wait for each other, because a cart's keys
 * depend on who is signed in.
 */
export const StorageService = {
  ...deviceFacts,

  saveUserToken: inTurn(token.saveUserToken),
  getUserToken: inTurn(token.getUserToken),
  userTokenClear: inTurn(token.clearToken),
  isUserTypeGuest: token.isUserTypeGuest,
  isLoggedInUser: inTurn(async (): Promise<boolean> => {
    const facts = await token.readTokenFacts();
    return facts !== null && !token.isUserTypeGuest(facts.user_type);
  }),
  getAnalyticsForUserType: async (): Promise<string> => (await token.readTokenFacts())?.sign_in_type ?? '',

  saveCart: inTurn(cart.saveCart),
  clearCart: inTurn(cart.clearCart),
  setBLCartGuestUserToken: rootSecrets.guestCartToken.write,
  getBLCartGuestUserToken: rootSecrets.guestCartToken.read,

  setCookieOnDevice: rootSecrets.cookies.write,
  getCookieFromDevice: async (): Promise<string> => (await rootSecrets.cookies.read()) ?? '',

  setApplicationStateChangedFlag: token.setApplicationStateChangedFlag,
};
