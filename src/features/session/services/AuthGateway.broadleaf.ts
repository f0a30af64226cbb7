/*
 * Gathers the ways into and out of a Broadleaf session in one object. Entering and signing out
 * come from `storeSession`; the members here add the start of the app, the sign-in calls,
 * registration, codes and forgotten passwords.
 */
import { UserTypes } from '@/api/ApiConstants';
import { isRefusal } from '@/api/isRefusal';
import { LocaleService } from '@/i18n/LocaleService';
import { StorageService } from '@/storage/StorageService';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { BLAuthenticationService as service } from '../broadleaf/BLAuthenticationService';
import { BLAuthFlowApi } from '../broadleaf/BLAuthFlowApi';
import { renewSession } from '../broadleaf/blSession';
import { checkCode, sendCode } from '../broadleaf/customerCodes';
import { splitName } from '../registrationRules';
import { socialIdentity } from '../socialIdentity';
import type { Gateway } from './AuthGatewayTypes';
import { storeSession } from './storeSession';

/** A guest needs no token to begin with. */
const GUEST = { access_token: '', user_type: UserTypes.guest };

/** The shopper's identity at the Broadleaf authorisation server. */
export const AuthGateway: Gateway = {
  ...storeSession,
  // Ends in one of three ways: the renewed session is entered, a failure that isn't a refusal
  // gives `status: false` without signing out, or a guest is entered.
  async restore() {
    try {
      if (await StorageService.isLoggedInUser()) {
        // The inner `await` matters: without it, a rejection from `enter` would bypass the `catch`
        // below.
        return await storeSession.enter(await renewSession(), { initialLaunch: true });
      }
    } catch (error) {
      Logger.warn('The session could not be renewed', messageOf(error));
      if (!isRefusal(error)) return { status: false, message: '' };
      // A refused session is cleared first, and control then falls through to the guest's entry.
      await storeSession.signOut();
    }
    return storeSession.enter(GUEST);
  },
  password: (username, password) => service.login({ username, password }),
  async facebook() {
    const { token, ...identity } = await socialIdentity.facebook();
    return service.loginWithFacebook({ ...identity, fbToken: token });
  },
  async apple() {
    const { token, ...identity } = await socialIdentity.apple();
    return service.loginWithApple({ ...identity, appleIdentityToken: token });
  },
  // Without a number, `mobile` stays an empty string and gets no dialling code. A missing
  // `linksFoundAccount` counts as false and gives "create".
  register: ({ fullName, mobileNumber = '', linksFoundAccount, ...registration }) =>
    service.signUp({
      ...registration,
      ...splitName(fullName),
      mobile: mobileNumber && PhoneNumberUtils.addIsdCodeTo(mobileNumber, LocaleService.current().isdCode),
      ovantiAccountAction: linksFoundAccount ? 'claim' : 'create',
    }),
  sendCode,
  checkCode,
  async forgotPassword(email) {
    await BLAuthFlowApi.resetPassword(email);
  },
};
