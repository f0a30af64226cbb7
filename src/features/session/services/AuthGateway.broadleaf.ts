import { isRefusal } from '@/api/isRefusal';
import { LocaleService } from '@/i18n/LocaleService';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { BLAuthenticationService as service } from '../broadleaf/BLAuthenticationService';
import { BLAuthFlowApi } from '../broadleaf/BLAuthFlowApi';
import { forgetTokens, renewSession } from '../broadleaf/blSession';
import { checkCode, sendCode } from '../broadleaf/customerCodes';
import { splitName } from '../registrationRules';
import { socialIdentity } from '../socialIdentity';
import type { Gateway } from './AuthGatewayTypes';
import { HybrisAuthenticationService } from './HybrisAuthenticationService';
import { storeSession } from './storeSession';

const failed = { status: false, message: '' };

async function guest() {
  try {
    return await storeSession.enter(await HybrisAuthenticationService.loginGuest());
  } catch {
    return failed;
  }
}

/** The shopper's identity at the Broadleaf authorisation server. */
export const AuthGateway: Gateway = {
  ...storeSession,
  guest,
  async restore() {
    try {
      return await storeSession.enter(await renewSession(), { initialLaunch: true });
    } catch (error) {
      // A lost connection leaves everything as it is, for the next try.
      if (!isRefusal(error)) return failed;
      await forgetTokens();
      return guest();
    }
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
  register: ({ fullName, mobileNumber = '', linksFoundAccount, ...registration }) =>
    service.signUp({
      ...registration,
      ...splitName(fullName),
      mobile: mobileNumber && PhoneNumberUtils.addIsdCodeTo(mobileNumber, LocaleService.current().isdCode),
      ovantiAccountAction: linksFoundAccount ? 'claim' : 'create',
    }),
  refresh: HybrisAuthenticationService.updateRefreshToken,
  sendCode,
  checkCode,
  async forgotPassword(email) {
    await BLAuthFlowApi.resetPassword(email);
  },
};
