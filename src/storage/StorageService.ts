import { changeQueue } from '@/utils/changeQueue';
import * as cart from './cartStorage';
import { deviceFacts } from './deviceFacts';
import { rootSecrets } from './rootSecrets';
import * as token from './tokenStorage';

const enqueue = changeQueue();

const queued =
  <Arguments extends unknown[], Result>(step: (...values: Arguments) => Promise<Result>) =>
  (...values: Arguments): Promise<Result> =>
    enqueue(() => step(...values));

/**
 * Data that features keep on the device. Changes of session and cart wait for each other, because a cart's keys
 * depend on who is signed in.
 */
export const StorageService = {
  ...deviceFacts,

  saveUserToken: queued(token.saveUserToken),
  getUserToken: queued(token.getUserToken),
  userTokenClear: queued(token.clearToken),
  isUserTypeGuest: token.isUserTypeGuest,
  isLoggedInUser: queued(token.isLoggedInUser),
  getSignInType: async (): Promise<string> => (await token.readTokenFacts())?.sign_in_type ?? '',

  saveAndShareCart: queued(cart.saveAndShareCart),
  clearCart: queued(cart.clearCart),
  setBLCartGuestUserToken: rootSecrets.guestCartToken.write,
  getBLCartGuestUserToken: rootSecrets.guestCartToken.read,

  setCookieOnDevice: rootSecrets.cookies.write,
  getCookieFromDevice: async (): Promise<string> => (await rootSecrets.cookies.read()) ?? '',
};
