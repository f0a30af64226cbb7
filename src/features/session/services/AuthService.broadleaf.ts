import { StorageService } from '@/storage/StorageService';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { splitName } from '@/utils/splitName';
import { GUEST } from '../AuthConstants';
import { BLAuthenticationService as service } from '../broadleaf/BLAuthenticationService';
import { BLAuthFlowApi } from '../broadleaf/BLAuthFlowApi';
import { renewSession } from '../broadleaf/blSession';
import { checkCode, sendCode } from '../broadleaf/customerCodes';
import { socialIdentity } from '../socialIdentity';
import type { AuthService as Service } from './AuthServiceTypes';
import { restoreSession } from './restoreSession';
import { storeSession } from './storeSession';

/** The shopper's identity at the Broadleaf authorisation server. */
export const AuthService: Service = {
  ...storeSession,
  restore: () =>
    restoreSession(async () => ((await StorageService.isLoggedInUser()) ? renewSession() : GUEST)),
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
      mobile: mobileNumber && PhoneNumberUtils.addIsdCodeTo(mobileNumber),
      ovantiAccountAction: linksFoundAccount ? 'claim' : 'create',
    }),
  sendCode,
  checkCode,
  async forgotPassword(email) {
    await BLAuthFlowApi.resetPassword(email);
  },
};
